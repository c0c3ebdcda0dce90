using System.Numerics;

namespace Game;

partial class UIBuildingUpgradeWindow
{
    /// <summary>The width beside the name that all stars share.</summary>
    const float StarsWidth = 300;

    const double GainInterval = .18;

    readonly Kit _kit = new();
    Label _level, _multiplier, _hint;
    RowLayout _stars, _gains;
    Drums _income, _duration;
    Label _gain;
    Bar _bar;
    Image _tool;
    Node _goal;
    HoldableBuyButton _buy;
    KitButton _limit;
    BuildingBonusPopup _profitBanner, _placeBanner;
    double _nextGain;

    /// <summary>The place of the newest star.</summary>
    public Node LastStar => _stars.Node.Children[Math.Clamp(Building.Stars - 1, 0, _stars.Node.Children.Count - 1)];

    protected override Node Build(Kit kit)
    {
        var look = Model.Header();
        // Money without a sign has its coin before the number, which leaves that less room.
        var (coin, start, room) = _money.Sign == "" ? (96, 128, 280) : (0, 26, 350);
        var lamp = Node.Ui("level").With(
            _level = kit.Value("", Letters.Value(116, look.Dark)).Fill(new(40, 96, 40, 60)),
            kit.Text("station_level_mark", Letters.Value(36, Inking.Ink)).Fill(new(50, 60, 50, 196)));
        var pump = kit.Pump(StationName, look, lamp, _stars = kit.Row(-6),
        [
            kit.Row(24, Reading(kit, "income_per_service",
                    _income = kit.Drums(room).At(Corner.Left, start),
                    _gain = kit.Value("", Letters.Outlined(44) with { Color = Color.Hex(0x9CF05C) }).Sized(130, 60).At(Corner.Right, -16),
                    kit.Icon(_money.Purse, coin).At(Corner.Left, 20)),
                Reading(kit, "service_time", _duration = kit.Drums(330).At(Corner.Left, 170), kit.Icon(Icon.Clock, 112).At(Corner.Left, 34))),
            .. _rows.Select(row => row.Build(kit, Component.Station)),
            _goal = NextStar(kit),
            Trigger(kit),
        ]);
        pump.Site = Component.Business.Site;
        pump.Panel.Node.Add(
            (_profitBanner = kit.BonusBanner(Look.Orange).At(Corner.Top, Corner.Bottom, 190, 20)).Node,
            (_placeBanner = kit.BonusBanner(Look.Green).At(Corner.Top, Corner.Bottom, 190, 155)).Node);
        return pump.Node;
    }

    /// <summary>A small window with drums that show a number, and its caption.</summary>
    static Node Reading(Kit kit, string caption, params ReadOnlySpan<Node> parts) => kit.Column(4,
        kit.Surface(Surfaces.DrumWindow()).Sized(560, 178).Across().With(parts), kit.Text(caption, Letters.Caption(37, Letters.LightBrown))).Grow().Node;

    /// <summary>The progress towards the next star, and what that brings.</summary>
    Node NextStar(Kit kit) => Node.Ui("next star").Sized(1130, 108).With(
        _bar = kit.Bar(Tones.Sky, width: 790, height: 82).At(Corner.Left, 8),
        kit.Icon(Icon.Star, 158).At(Corner.Left, Corner.Center, 790, 4).With(_multiplier = kit.Value("", Letters.OnGold(56)).Fill(new(14, 14, 14, 0))),
        _gains = kit.Row(0).Sized(250, 96).At(Corner.Right));

    /// <summary>The nozzle of the pump: the button, with the tool of the business beside it.</summary>
    Node Trigger(Kit kit) => Node.Ui("trigger").Sized(1130, 330).With(
        kit.Surface(Surfaces.Hose(150, 330)).Sized(150, 330).At(Corner.BottomRight, 78, -10),
        kit.Surface(Surfaces.Holster(172, 300)).Sized(172, 300).At(Corner.TopRight, 6, 0),
        _tool = kit.Photo(ServiceKind.Of(Component.Station.Type).Tool, 296).At(Corner.TopRight, 70, 0),
        _buy = kit.HoldToBuyButton("upgrade").Sized(930, 252).At(Corner.TopLeft),
        _limit = kit.Button(Look.Orange, "").Sized(930, 252).At(Corner.TopLeft).Refusing(() => Building.IsMaxLevelAtAllReached ? "max_level_tip" : "star_bar_tip"),
        _hint = kit.Hint("hold_to_buy_more").Sized(440, 46).At(Corner.BottomLeft, 300, 10),
        Checked(kit).At(Corner.BottomLeft, 4, 2));

    static Image Checked(Kit kit)
    {
        var seal = kit.Surface(Surfaces.Stamp()).Sized(226, 62).With(kit.Text("checked_by_dale", Letters.Value(40, 0xD0405A)).Fill(new(14, 0)));
        seal.Transform.LocalRotation = Rotations.Euler(0, 0, 4);
        return seal;
    }

    void ShowStars(int reached, int all)
    {
        if (_stars.Node.Children.Count != all)
        {
            _stars.Node.DestroyChildren();
            for (var i = 0; i < all; i++)
                _stars.With(_kit.Icon(Icon.EmptyStar, Math.Min(92, StarsWidth / all)));
        }
        for (var i = 0; i < all; i++)
            _stars.Node.Children[i].Require<Image>().Sprite = i < reached ? Icon.Star : Icon.EmptyStar;
    }

    /// <summary>What the next star brings.</summary>
    void ShowGains(float multiplier, bool opensPlace)
    {
        _gains.Node.DestroyChildren();
        _multiplier.Text = multiplier > 1 ? "x" + multiplier.AmountText() : "";
        if (opensPlace)
            _gains.With(_kit.Chip(ServiceKind.Of(Component.Station.Type).Icon, "+1").Sized(178, 84));
        Sprite[] others = [.. _starGains.Select(gain => gain.Icon).OfType<Sprite>()];
        // Beside a new place, there is room for one.
        var size = opensPlace && others.Length > 1 ? 50 : 68;
        foreach (var icon in others)
            _gains.With(_kit.Icon(icon, size));
    }

    /// <summary>Plays an upgrade: the tool shakes, the bar runs on from where it was, and a new star falls into place.</summary>
    void Celebrate(float progress, bool isStar)
    {
        this.KillTweens();
        _ = _tool.PunchScale(.07f, .2f, 6).Unscaled();
        _ = _level.Node.Parent!.Parent!.PunchScale(isStar ? .3f : .06f, isStar ? .5f : .25f, 4).Unscaled();
        _bar.KillTweens();
        var reached = _bar.Value;
        _bar.Value = reached > progress ? progress : 0;
        _ = _bar.MoveTo(reached, .16f).Unscaled();

        if (isStar && Building.Stars <= _stars.Node.Children.Count)
        {
            var star = _stars.Node.Children[Building.Stars - 1];
            _ = star.ScaleTo(1, .5f).From(new Vector3(2.4f)).Ease(Ease.OutBounce).Unscaled();
        }
    }

    /// <summary>
    /// What the purchase has added rises from the end of the button, where nothing is written. While the button is held, some purchases are left out,
    /// because nobody could read them all.
    /// </summary>
    void ShowGain(string gain)
    {
        if (Clock.UnscaledTime < _nextGain)
            return;
        _nextGain = Clock.UnscaledTime + GainInterval;
        _pool.Get(UIBuffBadge.Template, _ui.Overlay).Show(gain, _buy.Rect, new(350, 75));
    }
}
