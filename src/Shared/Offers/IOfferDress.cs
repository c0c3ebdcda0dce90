using LiveOps;

namespace Shared;

/// <summary>Dresses up the offers of an event while that wears a season.</summary>
public interface IOfferDress
{
    /// <returns>None: the offer stays as it is.</returns>
    OfferCostume? Of(OfferState offer);
}

/// <param name="Heading">What it is called then.</param>
/// <param name="Passenger">Comes along, and looks south.</param>
public sealed record OfferCostume(Heading Heading, Prop Passenger);
