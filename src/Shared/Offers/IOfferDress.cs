using LiveOps;

namespace Shared;

/// <summary>Says something else on the offers of an event while that wears a season.</summary>
public interface IOfferDress
{
    /// <returns>None: the offer stays as it is.</returns>
    Heading? Of(OfferState offer);
}
