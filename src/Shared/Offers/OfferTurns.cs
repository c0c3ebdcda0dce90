using LiveOps;
using R3;

namespace Shared;

/// <summary>
/// Lets limited offers begin. Those that answer to something that the player does begin at that moment. The others come one at a time, those of the
/// backend included, from his fourth day on. After one that comes once in his life, a day is left to the calendar, or to nobody. None of them begins on
/// a day with other news. While the store is closed, nothing begins.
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

    /// <summary>
    /// Offers that wait for a visit would never begin for players who stay past midnight. For these, they begin after so many minutes of the new
    /// day.
    /// </summary>
    const int PatientMinutes = 180;

    readonly LimitedOffer[] _offers = [.. offers.OrderBy(offer => offer.Order)];
    readonly Subject<LimitedOffer> _answered = new();
    bool _isAsking;

    public IReadOnlyList<LimitedOffer> All => _offers;

    /// <summary>Fires when an offer has begun in answer to something that the player has just done.</summary>
    internal Observable<LimitedOffer> Answered => _answered;

    /// <summary>The offer that may begin now, if any.</summary>
    public LimitedOffer? Next => store.IsInitialized && visits.Day >= VisitOpening.FirstDayOfOffers && IsQuiet
        ? Array.Find(_offers, offer => offer.IsDue && (offer.IsOfCalendar || visits.Day > PrefsManager.GetInt(OfferKeys.LastDay) + DaysBetween))
        : null;

    /// <summary>The offer's window may open by itself now.</summary>
    internal bool CanShow(LimitedOffer offer) => store.IsInitialized && offer.WantsAttention;

    LimitedOffer? Running => Array.Find(_offers, offer => offer.IsOnSale);

    bool IsQuiet => Running is null && !IsBackendOn && !news.IsThere;

    bool IsBackendOn => backend.Running.Any(offer => Unasked.Contains(offer.Group.Id) && offer.Offer.HasButton);

    /// <summary>Of the backend and the calendar, the backend had the last offer on sale.</summary>
    static bool WasBackendLast
    {
        get => PrefsManager.GetInt(OfferKeys.WasBackendLast) == 1;
        set => PrefsManager.SetInt(OfferKeys.WasBackendLast, value ? 1 : 0);
    }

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
        if (Next is { IsOfCalendar: true } && !WasBackendLast)
            AskBackend();
        if (Next is { } next && (!next.WaitsForVisit || visits is { Number: 0, Minutes: > PatientMinutes }))
            next.Begin();
        if (IsBackendOn != WasBackendLast && (IsBackendOn || Running is { IsOfCalendar: true }))
            WasBackendLast = IsBackendOn;
        if (Running is { IsOfCalendar: false } && PrefsManager.GetInt(OfferKeys.LastDay) != visits.Day)
            PrefsManager.SetInt(OfferKeys.LastDay, visits.Day);
    }

    /// <summary>Asks the backend for an offer when it is its turn. Without turns, the calendar would leave it no free day.</summary>
    void AskBackend()
    {
        if (!liveOps.IsActive)
            return;
        _isAsking = true;
        liveOps.Provider.Offer.TryTrigger(TriggerType.Timer, EventConstants.SystemExternalIds);
        _isAsking = false;
    }

    /// <summary>
    /// Lets the backend begin an offer only when no other is due, and only if the game has a window for it: others would take a turn without
    /// being seen.
    /// </summary>
    void Join(OfferService client)
    {
        client.HasRoomFor = (offer, group) => CanSell(offer)
            && (!Unasked.Contains(group.Id) || IsQuiet && (_isAsking || Next is null) && backend.ControllerOf(offer, group) is not null);
        level.Own(Disposable.Create(() => client.HasRoomFor = (_, group) => !Unasked.Contains(group.Id)));
    }

    /// <summary>While the store is closed, only offers in which something costs no money.</summary>
    bool CanSell(Offer offer) => store.IsInitialized || offer.Bundles.Any(bundle => bundle.Cost.RealCurrency is null);
}
