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
        yield return Lesson("feed", page => page.FeedButton);
        yield return Lesson("shop", page => page.ShopTab);
    }

    /// <summary>A step of the lesson that leads to a button of the page.</summary>
    static Exhibit Lesson(string step, Func<FestivalPage, Button> find) => new LevelExhibit("event-lessons", $"festival-{step}", level =>
    {
        var guide = level.Get<BaseTutorialService>().BeginRun().Guide(typeof(BarbecuePage));
        ((LevelExhibit)Of<BarbecuePage, Barbecue>("", 0, 0)).Open(level);
        guide.Lead(() => find(level.Get<MUI>().GetWindow<BarbecuePage>()).Node, () => false, $"festival_lesson_{step}").Detach();
    });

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
