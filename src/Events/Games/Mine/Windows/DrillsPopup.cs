namespace Events;

/// <summary>Offers ways to more drills: commercials, gems, money, and the backend's offers.</summary>
public sealed class DrillsPopup : Window, IPartOf<MineScreen>
{
    static readonly RewardedPlacement Placement = new("gold_rush_drills", AdViewType.HybridEventShopRewardedLevels);
    static readonly RewardSource Source = new("gold_rush");
    static readonly Tones Ground = new(0xB98AFF, 0x6E42D8);

    GoldMine _mine;
    GoldRushStall _stall;
    RewardService _rewards;
    TipController _tips;
    BalanceProvider _gems;
    OffersService _offers;
    UIRewardedButton _video;
    ListRow _watching, _offered;
    ListRow[] _packs;
    Label _leftovers;

    void Construct(GoldMine mine, GoldRushStall stall, RewardService rewards, TipController tips, GameStats stats, OffersService offers) =>
        (_mine, _stall, _rewards, _tips, _gems, _offers) = (mine, stall, rewards, tips, stats.Get(RewardId.CurrencyGem), offers);

    protected override Node Build(Kit kit)
    {
        var (gems, drills) = _mine.Numbers.Swap;
        _video = kit.AdButton();
        _video.Earned += () =>
        {
            var amount = _mine.DrillsForVideo;
            _mine.CountDrillVideo();
            Give(new(RewardId.CurrencyDrill, RewardType.Currency, amount, Source), _video);
            Refresh();
        };
        var swap = kit.PriceButton(Look.Blue, Icon.Gem, $"{gems}");
        swap.Clicked += () =>
        {
            if (!_gems.TryPay(gems, new("drills", "gold_rush", "swap"), () => Give(new Reward(RewardId.CurrencyDrill, RewardType.Currency, drills, Source).AsBought(), swap)))
                _tips.ShowMissingGems(swap.Rect);
        };
        _packs = [.. _stall.Drills.Select(pack =>
        {
            var price = kit.PurchaseButton(Look.Green);
            price.Offer(pack);
            return kit.ListRow(MineIcons.Drill, Ground, "mine_drills".Localized(pack.Rewards[0].Amount), price.Button, kit.Extra(pack.Rewards[1]));
        })];
        return kit.PicturePopup("mine_more_drills", HeaderLook.Purple, kit.Person(Miner.Look, "Explain"), kit.Tag("mine_more_drills_tag".Localized(), TagLook.Purple),
        [
            _watching = kit.ListRow(MineIcons.Drill, Ground, "mine_drills_watch", _video.Button, kit.Hint("mine_drills_today")),
            kit.ListRow(MineIcons.Drill, Ground, "mine_drills".Localized(drills), swap),
            .. _packs,
            _offered = kit.OfferRow(_offers, GoldRushGame.Definition, RewardId.CurrencyDrill, this, MineIcons.Drill, Ground, "mine_overtime"),
            _leftovers = kit.Hint("game_bought_keep"),
        ]).ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        foreach (var row in _packs)
            row.Node.ActiveSelf = !_mine.IsFresh;
        _leftovers.Node.ActiveSelf = !_mine.IsFresh;
        _offered.Node.ActiveSelf = !_mine.IsFresh && _offers.Find(GoldRushGame.Definition, RewardId.CurrencyDrill) is not null;
        Refresh();
    }

    void Refresh()
    {
        _watching.State = _mine.DrillVideosLeft > 0 ? RowState.Ready : RowState.Done;
        _video.Initialize(Placement, $"+{_mine.DrillsForVideo}");
        _watching.Title.SetText(_video.IsFree ? "ad_on_the_house" : "mine_drills_watch");
    }

    void Give(Reward drills, Node from) => _rewards.ApplyRewardsSimultaneously([drills], _ => from).Detach();
}
