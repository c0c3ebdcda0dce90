using Gallery;

namespace Offers;

sealed class OfferExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<OneBundlePopup>("[Core]_LevelStart");
        yield return Of<TwoBundlePopup>("[Core]_WelcomeBack");
        yield return Of<ManagerTwoBundlePopup>("[Managers]_Vehicular");
        yield return Of<ChainPopup>("[Chain]");
        yield return Of<BourbonPopup>("[Bourbon]");
        yield return Of<BoardgamePopup>("[BoardGame]_Single");
        yield return Of<ThreeBundlePopup>("[BoardGame]_Pack");
        yield return Of<MilestonePopup>("[Milestones]");
    }

    static Exhibit Of<T>(string id) where T : OfferPopup =>
        WindowExhibit.Of<T>((window, _) => window.OpenByFade(new(SampleOffer.Of(id))));
}
