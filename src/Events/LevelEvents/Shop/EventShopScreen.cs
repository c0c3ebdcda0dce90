using R3;

namespace Events;

/// <summary>The event's own shop: chests with its managers, the coins for their upgrades, and free chests.</summary>
public sealed partial class EventShopScreen : Window
{
    const string Source = "lte_shop";

    static readonly RewardedPlacement ForChest = new("lte_adchest", AdViewType.ShopLevelEventFreeChest);

    LevelEvent _event;
    LevelEventBalanceConfig _balance;
    LevelEventManagersConfig _managers;
    EventGifts _gifts;
    LootBoxUIMediator _chests;
    OfferTriggerService _triggers;
    ClocksService _clocks;
    LiveEvent _live;

    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    void Construct(
        LevelEvents events, LevelEventBalanceConfig balance, LevelEventManagersConfig managers,
        EventGifts gifts, LootBoxUIMediator chests, OfferTriggerService triggers, ClocksService clocks) =>
        (_event, _balance, _managers, _gifts, _chests, _triggers, _clocks, _live) = (events.Here!, balance, managers, gifts, chests, triggers, clocks, events.Of(events.Here!));

    /// <summary>The currency for upgrades of the event's managers.</summary>
    RewardId Currency => _managers.Currency.AsLoot(0).ID;

    IEnumerable<CurrencyOffer> CurrencyOffers => _balance.CurrencyShopPrices.Take(3).Where(offer => offer is { X: > 0, Y: > 0 }).Select((offer, size) =>
        new CurrencyOffer((CurrencyOfferAmountType)size, Currency, offer.Y, offer.X, new(Source, "manager_currency", _event.ExternalId)));

    /// <summary>
    /// The pack that is sold for money: some of everything, and worth half as much again as the gems for the same price. Null in a shop with a single
    /// chest.
    /// </summary>
    Deal? Deal => _balance.PurchaseInfos.ElementAtOrDefault(1).Chest is not { } chest ? null : new("offer_499", Source)
    {
        Offer = _event.ExternalId, Title = $"{_event.Look.NameKey}_shop", Rewards =
        [
            Reward.CreateFixedAmount(RewardId.CurrencyGem, RewardType.Currency, 400, RewardSource.LevelEventShop),
            BaseLootBoxConfig.Find(chest)!.LootBoxType.AsReward(RewardSource.LevelEventShop, 3),
            Reward.CreateFixedAmount(Currency, RewardType.Currency, 900, RewardSource.LevelEventShop),
        ],
    };

    protected override void OnAwakeInner()
    {
        _free.Clicked += () =>
        {
            _gifts.TakeFree(_giver);
            Refresh();
            _sponsored.PingAdViewInteraction();
        };
        _sponsored.Earned += () => _gifts.TakeSponsored(_giver);
        _sponsored.Initialize(ForChest);
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => Refresh()));

    void Refresh()
    {
        var (isFree, isSponsored) = (_gifts.HasFree, _gifts.HasSponsored);
        (_free.Node.ActiveSelf, _sponsored.Node.ActiveSelf, _wait.Node.ActiveSelf) = (isFree, isSponsored, !isFree && !isSponsored);
        // Chests get cheaper for players who buy many.
        foreach (var (chest, button) in _prices)
            button.Text = $"{_chests.GetCost(chest):N0}";
        _wait.Text = _gifts.UntilFree.FormatTimeEV4Max2();
        _ground.Crate.ActiveSelf = isFree || isSponsored;
        _end.Node.ActiveSelf = _live.SecondsLeft.CurrentValue > 0;
        _end.Text = Math.Ceiling(_live.SecondsLeft.CurrentValue).FormatTimeEV4Max2();
        if (isSponsored)
            _sponsored.Unlock();
    }
}
