using LiveOps;

namespace Shared;

/// <summary>Changes what an event's offers look like during a season.</summary>
public interface IOfferDress
{
    /// <returns>None: the offer stays as it is.</returns>
    OfferCostume? Of(OfferState offer);
}

/// <param name="Heading">The offer's title during the season.</param>
/// <param name="Passenger">Somebody who is put into the offer's picture, with his face to the south.</param>
public sealed record OfferCostume(Heading Heading, Prop Passenger);
