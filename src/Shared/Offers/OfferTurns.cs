using LiveOps;
using R3;

namespace Shared;

/// <summary>
/// Lets limited offers come one at a time, those of the backend among them: the next begins when none is left, and not before the player's
/// fourth day. Between those that he is offered once, some days belong to the calendar, or to nobody.
/// </summary>
public sealed class OfferTurns(IEnumerable<LimitedOffer> offers, OffersService backend, LiveOpsService liveOps, Visits visits, ClocksService clocks, Linker level)
{
    /// <summary>The groups of what the backend offers unasked. An answer to what the player lacks comes at once.</summary>
    static readonly string[] Unasked = ["calendar", "core"];

    const int DaysBetween = 1;

    readonly LimitedOffer[] _offers = [.. offers.OrderBy(offer => offer.Order)];

    public IReadOnlyList<LimitedOffer> All => _offers;

    /// <summary>Whose turn it is to begin.</summary>
    public LimitedOffer? Next => visits.Day >= VisitOpening.FirstDayOfOffers && IsQuiet
        ? Array.Find(_offers, offer => offer.IsDue && (offer.IsOfCalendar || visits.Day > PrefsManager.GetInt(OfferKeys.LastDay) + DaysBetween))
        : null;

    LimitedOffer? Running => Array.Find(_offers, offer => offer.IsOnSale);

    bool IsQuiet => Running is null && !backend.Running.Any(offer => Unasked.Contains(offer.Group.Id) && offer.Offer.HasButton);

    public void OnAwake()
    {
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => Pass()));
        if (liveOps.IsActive)
            Join(liveOps.Provider.Offer);
        level.Own(liveOps.Initialized.Subscribe(client => Join(client.Offer)));
    }

    void Pass()
    {
        foreach (var offer in _offers)
            if (!offer.IsOnSale)
                offer.Settle();
        if (Next is { WaitsForVisit: false } next)
            next.Begin();
        if (Running is { IsOfCalendar: false } && PrefsManager.GetInt(OfferKeys.LastDay) != visits.Day)
            PrefsManager.SetInt(OfferKeys.LastDay, visits.Day);
    }

    /// <summary>The backend's offers come when no other wants to.</summary>
    void Join(OfferService client)
    {
        client.HasRoomFor = group => !Unasked.Contains(group.Id) || IsQuiet && Next is null;
        level.Own(Disposable.Create(() => client.HasRoomFor = _ => true));
    }
}
