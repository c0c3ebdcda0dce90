using LiveOps;
using R3;

namespace Shared;

/// <summary>
/// Lets limited offers come one at a time, those of the backend among them: the next begins when none is left, and not before the player's
/// fourth day. Between those that he is offered once, some days belong to the calendar, or to nobody. None begins where something else is new.
/// </summary>
public sealed class OfferTurns(
    IEnumerable<LimitedOffer> offers, OffersService backend, LiveOpsService liveOps, Visits visits, NewsOfTheDay news, ClocksService clocks, Linker level)
{
    /// <summary>The groups of what the backend offers unasked. An answer to what the player lacks comes at once.</summary>
    static readonly string[] Unasked = ["calendar", "core"];

    const int DaysBetween = 1;

    /// <summary>Of a day that began while the player was there. After so many, no visit will show him what waits for one.</summary>
    const int PatientMinutes = 180;

    readonly LimitedOffer[] _offers = [.. offers.OrderBy(offer => offer.Order)];
    bool _isAsking;

    public IReadOnlyList<LimitedOffer> All => _offers;

    /// <summary>Whose turn it is to begin.</summary>
    public LimitedOffer? Next => visits.Day >= VisitOpening.FirstDayOfOffers && IsQuiet
        ? Array.Find(_offers, offer => offer.IsDue && (offer.IsOfCalendar || visits.Day > PrefsManager.GetInt(OfferKeys.LastDay) + DaysBetween))
        : null;

    LimitedOffer? Running => Array.Find(_offers, offer => offer.IsOnSale);

    bool IsQuiet => Running is null && !IsBackendOn && !news.IsThere;

    bool IsBackendOn => backend.Running.Any(offer => Unasked.Contains(offer.Group.Id) && offer.Offer.HasButton);

    /// <summary>Of the two that come back, it was the backend that sold last.</summary>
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

    /// <summary>The backend and the calendar take turns; otherwise one of them would leave the other no day.</summary>
    void AskBackend()
    {
        if (!liveOps.IsActive)
            return;
        _isAsking = true;
        liveOps.Provider.Offer.TryTrigger(TriggerType.Timer, EventConstants.SystemExternalIds);
        _isAsking = false;
    }

    /// <summary>The backend's offers come when no other wants to, and only those that the player can be shown: others would take a place and not fill it.</summary>
    void Join(OfferService client)
    {
        client.HasRoomFor = (offer, group) => !Unasked.Contains(group.Id) || IsQuiet && (_isAsking || Next is null) && backend.ControllerOf(offer, group) is not null;
        level.Own(Disposable.Create(() => client.HasRoomFor = (_, group) => !Unasked.Contains(group.Id)));
    }
}
