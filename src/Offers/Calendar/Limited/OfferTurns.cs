using R3;

namespace Offers;

/// <summary>Lets limited offers come one at a time: the next begins when none is left, and not before the player's fourth day.</summary>
public sealed class OfferTurns(IEnumerable<LimitedOffer> offers, Visits visits, ClocksService clocks, Linker level)
{
    readonly LimitedOffer[] _offers = [.. offers.OrderBy(offer => offer.Order)];

    public IReadOnlyList<LimitedOffer> All => _offers;

    /// <summary>Whose turn it is to begin.</summary>
    public LimitedOffer? Next =>
        visits.Day < VisitOpening.FirstDayOfOffers || _offers.Any(offer => offer.IsOnSale) ? null : _offers.FirstOrDefault(offer => offer.IsDue);

    public void OnAwake() => level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ =>
    {
        if (Next is { WaitsForVisit: false } next)
            next.Begin();
    }));
}
