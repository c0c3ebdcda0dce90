using R3;

namespace Events;

/// <summary>Offers ways to more shovels: commercials, money, quests, and the backend's offers.</summary>
public sealed class ShovelsPopup : Window, IPartOf<BackyardScreen>
{
    public override string WindowType => "ShovelOfferPopup";

    static readonly Tones Ground = new(0xFFB0A0, 0xE8604E);

    ShovelStall _stall;
    BackyardGame _game;
    RewardService _rewards;
    ClocksService _clocks;
    MUI _ui;
    OffersService _offers;
    ListRow _watching, _offered;
    UIRewardedButton _video;
    Label _store;
    Badge _done;
    Amount _pay;

    void Construct(ShovelStall stall, BackyardGame game, RewardService rewards, ClocksService clocks, MUI ui, OffersService offers) =>
        (_stall, _game, _rewards, _clocks, _ui, _offers) = (stall, game, rewards, clocks, ui, offers);

    protected override Node Build(Kit kit)
    {
        var pack = ShovelStall.Pack;
        _video = kit.AdButton();
        _video.Earned += () => PrefsManager.Together(() =>
        {
            _stall.UseVideo();
            _rewards.ApplyRewardsSimultaneously([ShovelStall.Video], _ => _video.Button).Detach();
            Refresh();
            _video.PingAdViewInteraction();
        });
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(pack);
        price.Purchased += _ =>
        {
            CloseByFade();
            _ui.Open<BackyardScreen>()?.Celebrate();
        };
        var work = kit.Button(Look.Blue, "Go!").With(_done = kit.Badge());
        work.Clicked += () =>
        {
            CloseByFade();
            _ui.GetWindow<EventQuestsPopup>().Open(_game.Jobs);
        };
        return kit.PicturePopup("backyard_more", HeaderLook.Red, kit.Person(Cast.Vivian, "Explain"), kit.Tag("backyard_more_tag".Localized(), TagLook.Navy),
            _watching = kit.ListRow(BackyardIcons.Shovel, Ground, "backyard_watch", _video.Button, _store = kit.Text("", Letters.Caption(40, Letters.LightBrown))),
            kit.ListRow(BackyardIcons.Shovel, Ground, "backyard_pack".Localized(pack.Rewards[0].Amount), price.Button,
                kit.Extra(pack.Rewards[1]), kit.Extra(pack.Rewards[2])),
            kit.ListRow(Icon.Quest, Ground, "backyard_more_jobs", work, _pay = kit.Amount(BackyardIcons.Shovel)),
            _offered = kit.OfferRow(_offers, BackyardGame.Definition, RewardId.CurrencyShovel, this, BackyardIcons.Shovel, Ground, "backyard_borrowed"),
            kit.Hint("game_bought_keep")).ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _offered.Node.ActiveSelf = _offers.Find(BackyardGame.Definition, RewardId.CurrencyShovel) is not null;
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => Refresh()));
        _video.PingAdViewInteraction();
    }

    void Refresh()
    {
        var (left, untilNext) = _stall.Videos;
        _store.Text = "backyard_videos".Localized(left, _stall.MostVideos);
        _done.Count = _game.Jobs.Ready.CurrentValue;
        var most = _game.Jobs.All.Where(job => !job.WasRewardGot).Select(job => job.Reward.GetIntAmount()).DefaultIfEmpty().Max();
        (_pay.Node.ActiveSelf, _pay.Text) = (most > 0, $"+{most}");
        _video.Initialize(ShovelStall.Placement, $"+{ShovelStall.Video.Amount}");
        _watching.Title.SetText(_video.IsFree ? "ad_on_the_house" : "backyard_watch");
        if (left == 0)
            _video.SetCooldown(untilNext.TotalSeconds);
    }
}
