using LiveOps;
using R3;

namespace Shared;

/// <summary>
/// Lets limited offers begin. Those that answer to something that the player does begin at that moment, and those that come back when they are due. The
/// others come one at a time, those of the backend included, from his fourth day on. After one that comes once in his life, a day is left to the backend,
/// or to nobody. None of them begins on a day with other news. Where there is no room for its window, an offer begins with its button alone. While the
/// store is closed, nothing begins.
/// </summary>
public sealed class OfferTurns(
    IEnumerable<LimitedOffer> offers, OffersService backend, LiveOpsService liveOps, MIAPManager store, Visits visits, NewsOfTheDay news, ClocksService clocks,
    Linker level)
{
    /// <summary>
    /// Groups of the backend's offers that wait for their turn. Those of other groups answer to something that the player lacks, and come at
    /// once.
    /// </summary>
    static readonly string[] Unasked = ["calendar", "core"];

    const int DaysBetween = 1;

    readonly LimitedOffer[] _offers = [.. offers.OrderBy(offer => offer.Order)];
    readonly Subject<LimitedOffer> _answered = new();

    public IReadOnlyList<LimitedOffer> All => _offers;

    /// <summary>Fires when an offer has begun in answer to something that the player has just done.</summary>
    internal Observable<LimitedOffer> Answered => _answered;

    /// <summary>The offer whose turn it is, if any.</summary>
    public LimitedOffer? Next =>
        store.IsInitialized && visits.Day >= VisitOpening.FirstDayOfOffers && visits.Day > PrefsManager.GetInt(OfferKeys.LastDay) + DaysBetween && IsQuiet
            ? Array.Find(_offers, offer => !offer.ComesBack && offer.IsDue)
            : null;

    /// <summary>The start of a visit has brought an offer today.</summary>
    internal bool HasShownToday => PrefsManager.GetInt(OfferKeys.ShownDay) == visits.Day;

    internal void OnShown() => PrefsManager.SetInt(OfferKeys.ShownDay, visits.Day);

    /// <summary>The offer's window may open by itself now.</summary>
    internal bool CanShow(LimitedOffer offer) => store.IsInitialized && offer.WantsAttention;

    /// <summary>The offer whose window the player sees once more, if there is nothing new today.</summary>
    internal LimitedOffer? Returning => store.IsInitialized ? Array.Find(_offers, offer => offer.ReturnsLater) : null;

    /// <summary>An offer that comes once is on sale.</summary>
    bool IsTaken => Array.Exists(_offers, offer => !offer.ComesBack && offer.IsOnSale);

    bool IsQuiet => !IsTaken && !IsBackendOn && !news.IsThere;

    bool IsBackendOn => backend.Running.Any(offer => Unasked.Contains(offer.Group.Id) && offer.Offer.HasButton);

    public void OnAwake()
    {
        if (liveOps.IsActive)
            Join(liveOps.Provider.Offer);
        level.Own(liveOps.Initialized.Subscribe(client => Join(client.Offer)));
        foreach (var offer in _offers)
            level.Own(offer.Moment.Where(_ => store.IsInitialized && offer.IsDue).Subscribe(_ =>
            {
                offer.Begin();
                _answered.OnNext(offer);
            }));
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => Pass()));
    }

    void Pass()
    {
        foreach (var offer in _offers)
            if (!offer.IsOnSale)
                offer.Settle();
        foreach (var offer in _offers)
            if (offer is { ComesBack: true, IsOnSale: false, IsDue: true } && store.IsInitialized)
                offer.Begin();
        Next?.Begin();
        if (IsTaken && PrefsManager.GetInt(OfferKeys.LastDay) != visits.Day)
            PrefsManager.SetInt(OfferKeys.LastDay, visits.Day);
    }

    /// <summary>
    /// Lets the backend begin an offer only when no other is due, and only if the game has a window for it: others would take a turn without
    /// being seen.
    /// </summary>
    void Join(OfferService client)
    {
        client.HasRoomFor = (offer, group) => CanSell(offer)
            && (!Unasked.Contains(group.Id) || IsQuiet && Next is null && backend.ControllerOf(offer, group) is not null);
        level.Own(Disposable.Create(() => client.HasRoomFor = (_, group) => !Unasked.Contains(group.Id)));
    }

    /// <summary>While the store is closed, only offers in which something costs no money.</summary>
    bool CanSell(Offer offer) => store.IsInitialized || offer.Bundles.Any(bundle => bundle.Cost.RealCurrency is null);
}
