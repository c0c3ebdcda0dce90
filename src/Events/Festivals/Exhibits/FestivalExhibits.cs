using Gallery;

namespace Events;

/// <summary>The festivals as they are after some days, and at their beginning.</summary>
sealed class FestivalExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of<BarbecuePage, Barbecue>(nameof(BarbecuePage), 34, 5);
        yield return Of<BarbecuePage, Barbecue>("barbecue-begins", 0, 0);
        yield return Of<BarbecuePage, Barbecue>("barbecue-ends", 300, 21);
        yield return Of<BurningFestPage, BurningFest>(nameof(BurningFestPage), 34, 5);
        yield return Of<BurningFestPage, BurningFest>("burning-fest-ends", 300, 20);
        yield return Poster<BarbecueActiveAnnouncePopup>();
        yield return Poster<BurningFestActiveAnnouncePopup>();
        yield return Soon<BarbecueComingSoonPopup>();
        yield return Soon<BurningFestComingSoonPopup>();
        yield return WindowExhibit.Of<BarbecueRules>();
        yield return WindowExhibit.Of<BurningFestRules>();
    }

    static Exhibit Poster<T>() where T : ActiveAnnouncePopup => WindowExhibit.Of<T>((popup, _) =>
    {
        popup.Init(() => 259_200, popup => popup.CloseByFade());
        popup.OpenByFade();
    });

    static Exhibit Soon<T>() where T : ComingSoonPopup => WindowExhibit.Of<T>((popup, _) =>
    {
        popup.Initialize(() => 93_784);
        popup.OpenByFade();
    });

    /// <param name="fed">How many coins were turned into steps.</param>
    /// <param name="taken">How many steps' rewards were taken.</param>
    static Exhibit Of<TPage, TFestival>(string name, int fed, int taken) where TPage : FestivalPage where TFestival : IFestival => WindowExhibit.Of<TPage>((page, level) =>
    {
        var festival = level.Get<TFestival>();
        festival.Coins.SetAtLeast(36);
        festival.Track.Earn(fed);
        festival.Track.Note(Enumerable.Range(0, taken).Select(step => new TrackPlace(step, 0)));
        page.Enter(hoursLeft: 62, () => page.Lay(festival));
    }, name);
}
