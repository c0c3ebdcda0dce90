using System.Numerics;

namespace Game;

partial class ZoneUnlockedScreen
{
    /// <summary>How much wider than its place the picture of a business is, so that its corners have room while it turns.</summary>
    const float Swing = 1.3f;

    readonly Kit _kit = new();
    readonly List<ModelView> _businesses = [];
    Group _whole, _buttons;
    ModelView _star;
    Label _title, _number, _news;
    ColumnLayout _body;
    Amount _reward;
    UIRewardedButton _offer;
    KitButton _claim;

    protected override Node Build(Kit kit)
    {
        _number = kit.Value("", Letters.OnGold(190)).Sized(300, 230).At(Corner.Center, 0, -20);
        _star = kit.GoldStar(560).At(Corner.Top, 0, -330).With(_number);
        _claim = kit.Button(Look.Green, "claim").Sized(640, 150);
        _offer = kit.AdButton().Sized(760, 190);
        var buttons = kit.Column(30, _offer, _claim).Sized(1000, 400).At(Corner.Bottom, 0, 110);
        buttons.Node.Add(_buttons = new());
        var whole = kit.RewardStage().With(
            kit.Balance(RewardId.Money, canBuy: false).At(Corner.TopLeft, 40, -29),
            kit.Balance(RewardId.CurrencyGem, canBuy: false, width: 315).At(Corner.TopLeft, 491, -29),
            _title = kit.Text("star_level_reached", Letters.Title(130, 0x7A2E08)).Sized(1160, 170).At(Corner.Top, 0, -180),
            _star,
            _body = kit.Column(26, _news = kit.Text("", Letters.OnStage(58))).Sized(1240, 900).At(Corner.Center, 0, -190),
            buttons);
        whole.Node.Add(_whole = new());
        return whole;
    }

    void Fill()
    {
        _number.Text = $"{Model.StarLevel}";
        if (Model.IsLast)
            _title.SetText("star_level_last");
        _news.SetText(Model.NewBusinesses.Count > 0 ? "new_business_for_sale" : "stations_grow_to", Model.MaxLevel);
        var size = Model.NewBusinesses.Count > 1 ? 540 : 650;
        if (Model.NewBusinesses.Count == 0)
        {
            _star.Sized(900, 900).At(Corner.Center, 0, 320);
            _body.At(Corner.Center, 0, -330);
        }
        else
            _body.With(_kit.Row(20, [.. Model.NewBusinesses.Select(business => Business(business, size))]));
        var look = RewardLooks.Of(Model.Reward);
        // With a plus, so that the reward isn't taken for the price of the business above it.
        _reward = _kit.Amount(look.Icon, "+" + look.GetAmountText(Model.Reward), style: Letters.OnStage(120));
        _reward.Size = 120;
        _body.With(_kit.Row(30, [_reward, .. Model.Extras.Select(extra => _kit.RewardPreview(extra, 150))]));
        _offer.Initialize(RewardedPlacement.LevelUpX5, "times_reward".Localized(Model.Multiplier, look.GetAmountText(Model.Reward, Model.Multiplier)), Model.IsFree);
        _claim.Node.ActiveSelf = !_offer.IsFree;
    }

    Node Business(BuildingComponent business, float size)
    {
        var model = business.Business.Site.Model;
        var look = model.Header();
        var view = _kit.Building(model, size: size, visitors: _visitors).At(Corner.Center);
        var place = Node.Ui("place").Sized(size, view.Rect.Height).With(view);
        (view.Width, view.Rect.Width) = (view.Width * Swing, size * Swing);
        _businesses.Add(view);
        return _kit.Column(-10, place, _kit.Ribbon($"{business.Station.Type}", look.Tones, look.Dark));
    }

    /// <summary>The star comes down spinning, then what it brings. New businesses turn three times until they stand.</summary>
    protected override Tween FadeIn()
    {
        var show = new Sequence(this).Unscaled()
            .Join(_whole.FadeTo(1, CoverDelay).From(0))
            .Join(_star.ScaleTo(1, .7f).From(new Vector3(3)).Ease(Ease.OutBounce))
            .Join(Tween.Between(720, 0, 1.1f, degrees => _star.Model.Transform.LocalRotation = Rotations.Yaw(degrees)).Ease(Ease.OutCubic))
            .Insert(.2, Pop(_title))
            .Insert(.7, Pop(_body))
            .Insert(.75, Pop(_number))
            .Insert(1, Pop(_offer));
        // Whoever still taps on UPGRADE, which was in the same place, shall not turn the better offer down.
        if (_claim.Node.ActiveSelf)
            show.Insert(1 + ClaimDelay, Pop(_claim)).Call(1 + ClaimDelay, () => Runtime.Current.Pointers.LetRest());
        foreach (var business in _businesses)
            show.Insert(.7, Tween.Between(1080, 0, 2, degrees => business.Model.Transform.LocalRotation = Rotations.Yaw(degrees)).Ease(Ease.OutCubic));
        return show;
    }

    static Tween Pop(Component part) => part.ScaleTo(1, .35f).From(default).Ease(Ease.OutBack);

    protected override Tween FadeOut() => _whole.FadeTo(0, .22f).Unscaled();
}
