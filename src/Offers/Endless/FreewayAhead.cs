namespace Offers;

/// <summary>The highway of the endless offer.</summary>
sealed class FreewayAhead(EndlessOffer offer) : IPlaceAhead
{
    public bool IsOpen => offer.IsThere;

    public IEnumerable<Mesh> Build() => FreewayRoad.Build(offer.StickersGot);
}
