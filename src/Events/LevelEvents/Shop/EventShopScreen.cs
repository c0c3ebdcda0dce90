using R3;

namespace Events;

/// <summary>The event's own shop: chests with its managers, what levels them, and now and then a chest for nothing.</summary>
public sealed partial class EventShopScreen : Window
{
    static readonly RewardedPlacement ForChest = new("lte_adchest", AdViewType.ShopLevelEventFreeChest);

    LevelEvent _event;
    LevelEventBalanceConfig _balance;
    LevelEventManagersConfig _managers;
    EventGifts _gifts;
    LootBoxUIMediator _chests;
    ClocksService _clocks;

    public override bool IsFullScreen => true;
    public override float CoverDelay => GameFrame.FadingIn;
    public override bool Temporary => true;

    void Construct(LevelEvents events, LevelEventBalanceConfig balance, LevelEventManagersConfig managers, EventGifts gifts, LootBoxUIMediator chests, ClocksService clocks) =>
        (_event, _balance, _managers, _gifts, _chests, _clocks) = (events.Here!, balance, managers, gifts, chests, clocks);

    /// <summary>Levels the event's managers.</summary>
    RewardId Currency => _managers.Currency.AsLoot(0).ID;

    IEnumerable<CurrencyOffer> CurrencyOffers => _balance.CurrencyShopPrices.Take(3).Select((offer, size) =>
        new CurrencyOffer((CurrencyOfferAmountType)size, Currency, offer.Y, offer.X, "lte_shop", "manager_currency", _event.ExternalId));

    protected override void OnAwakeInner()
    {
        _free.Clicked += () =>
        {
            _gifts.TakeFree(_giver);
            Refresh();
        };
        _sponsored.Earned += () => _gifts.TakeSponsored(_giver);
        _sponsored.Initialize(ForChest, "");
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => Refresh()));

    void Refresh()
    {
        var (isFree, isSponsored) = (_gifts.UntilFree == TimeSpan.Zero, _gifts.Sponsored > 0 && _gifts.UntilSponsored == TimeSpan.Zero);
        (_free.Node.ActiveSelf, _sponsored.Node.ActiveSelf, _wait.Node.ActiveSelf) = (isFree, !isFree && isSponsored, !isFree);
        _wait.Text = _gifts.UntilFree.FormatTimeEV4Max2();
        _crate.ActiveSelf = isFree || isSponsored;
        if (_sponsored.Node.ActiveSelf)
            _sponsored.Unlock();
    }
}
