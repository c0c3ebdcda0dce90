using System.Numerics;
using Engine;

namespace Game;

partial class UIBuildingUpgradeWindow
{
    /// <summary>Room beside the level for all stars together.</summary>
    const float StarsWidth = 250;
    const double GainInterval = .18;

    readonly Kit _kit = new();
    ModelView _art;
    Pill _level;
    RowLayout _stars, _gains;
    Stat _income, _duration;
    Goal _nextStar;
    HoldableBuyButton _buy;
    KitButton _limit;
    BuildingBonusPopup _profitBanner, _placeBanner;
    Label _hint;
    double _nextGain;

    /// <summary>Where the newest star has its place.</summary>
    public Node LastStar => _stars.Node.Children[Math.Clamp(Building.Stars - 1, 0, _stars.Node.Children.Count - 1)];

    protected override Node Build(Kit kit)
    {
        _limit = kit.Button(Look.Orange, "").Sized(917, 165).Refusing(() => Building.IsMaxLevelAtAllReached ? "max_level_tip" : "star_bar_tip");
        _art = kit.Building(Model, Component.Look, 615);
        var popup = kit.PicturePopup(StationName, Model.Header(), _art,
            kit.Row(9, _level = kit.Tag("", Model.Tag()), _stars = kit.Row(-4)).Aligned(Corner.Left),
        [
            kit.Row(_income = kit.Stat(_money.Purse, "income_per_service"), _duration = kit.Stat(Icon.Clock, "service_time")),
            .. _rows.Select(row => row.Build(kit, Component.Station)),
            _nextStar = kit.Goal("next_star", Icon.Star),
            _gains = kit.Row(44),
            _buy = kit.HoldToBuyButton("upgrade"),
            _limit,
            _hint = kit.Hint("hold_to_buy_more"),
        ]);
        popup.Panel.With(
            _profitBanner = kit.BonusBanner(Look.Orange).At(Corner.Top, Corner.Bottom, 190, 90),
            _placeBanner = kit.BonusBanner(Look.Green).At(Corner.Top, Corner.Bottom, 190, 225));
        return popup.ClosedByBackdrop();
    }

    void ShowStars(int reached, int all)
    {
        if (_stars.Node.Children.Count != all)
        {
            _stars.Node.DestroyChildren();
            for (var i = 0; i < all; i++)
                _stars.With(_kit.Icon(Icon.EmptyStar, Math.Min(77, StarsWidth / all)));
        }
        for (var i = 0; i < all; i++)
            _stars.Node.Children[i].Require<Image>().Sprite = i < reached ? Icon.Star : Icon.EmptyStar;
    }

    /// <summary>What the next star brings.</summary>
    void ShowGains(float multiplier, bool opensPlace)
    {
        _gains.Node.DestroyChildren();
        _nextStar.Reward = multiplier > 1 ? "x" + multiplier.AmountText() : "";
        if (multiplier > 1)
            _gains.With(_kit.Chip(_money.Purse, _nextStar.Reward));
        if (opensPlace)
            _gains.With(_kit.Chip(ServiceKind.Of(Component.Station.Type).Icon, "+1"));
    }

    /// <summary>The building jumps, the bar runs on from where it was, and a new star lands with a splash.</summary>
    void Celebrate(float progress, bool isStar)
    {
        this.KillTweens();
        _ = _art.PunchScale(isStar ? .16f : .05f, isStar ? .5f : .2f, 6).Unscaled();
        _ = _level.PunchScale(.14f, .3f, 4).Unscaled();
        var bar = _nextStar.Bar;
        bar.KillTweens();
        var reached = bar.Value;
        bar.Value = reached > progress ? progress : 0;
        _ = bar.MoveTo(reached, .16f).Unscaled();

        if (isStar && Building.Stars <= _stars.Node.Children.Count)
        {
            var star = _stars.Node.Children[Building.Stars - 1];
            _ = star.ScaleTo(1, .5f).From(new Vector3(2.4f)).Ease(Ease.OutBounce).Unscaled();
        }
    }

    /// <summary>What the purchase has added rises from the end of its button, where nothing is written. A held button buys faster than anybody reads.</summary>
    void ShowGain(string gain)
    {
        if (Clock.UnscaledTime < _nextGain)
            return;
        _nextGain = Clock.UnscaledTime + GainInterval;
        _pool.Get(UIBuffBadge.Template, _ui.Overlay).Show(gain, _buy.Rect, new(350, 75));
    }
}
