using Gallery;

namespace Events;

/// <summary>Victor's garden in all its states, and a show of all that can happen there.</summary>
sealed class BackyardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        Rest("backyard", screen => Show(screen, SampleField.HalfDug, 3)),
        .. new[] { 3, 4, 6 }.Select(side => Rest($"backyard-{side}", screen => Show(screen, SampleField.Fresh(side), side - 3))),
        Rest("backyard-end", screen =>
        {
            Show(screen, SampleField.Bare, 4);
            screen.Next = 5;
            screen.Garden.EndAsync().Detach();
        }),
        Rest("backyard-presents", screen =>
        {
            (screen.Video, screen.Next, screen.Stage) = ((Icon.Video, "+3"), 0, (1, 3));
            screen.HasPresents = true;
            screen.Garden.Show(SampleField.Presents, null, [], []);
        }),
        Rest("backyard-simple", screen =>
        {
            (screen.Video, screen.Next, screen.Stage) = ((Icon.Video, "+3"), 2, (2, 3));
            screen.Garden.Show(SampleField.Simple, null, [], []);
        }),
        WindowExhibit.Of<BackyardRules>(),
        WindowExhibit.Of<ShovelsPopup>(),
        WindowExhibit.Of<GardenDonePopup>(),
        WindowExhibit.Of<EventQuestsPopup>((popup, level) =>
        {
            // The garden's own event would invite the player, and cover the window.
            var live = new LiveEvent(BackyardGame.Definition, level.Get<FeatureGates>().Of("sample-jobs"), level.Get<LiveOpsService>(), level.Get<MAnalytics>());
            var jobs = new EventQuests(live, level.Get<EventQuestDesk>());
            jobs.OnAwake();
            live.Show(CalendarEventState.Active, null, 93_784);
            popup.Open(jobs);
        }, "backyard-jobs"),
        WindowExhibit.Of<BackyardComingSoonPopup>((popup, _) =>
        {
            popup.Initialize(() => 40_000);
            popup.OpenByFade();
        }),
        WindowExhibit.Of<BackyardActiveAnnouncePopup>((popup, _) =>
        {
            popup.Init(() => 345_600, popup => popup.CloseByFade());
            popup.OpenByFade();
        }),
        GameExhibit.Show<BackyardScreen>("backyard-play", screen =>
        {
            Show(screen, SampleField.Fresh(4), 1);
            return SampleShow.Play(screen);
        }),
    ];

    static Exhibit Rest(string name, Action<BackyardScreen> show) => GameExhibit.Page(name, () => BackyardScreen.Rehearse(SampleField.HalfDug), show);

    static void Show(BackyardScreen screen, BackyardField field, int chest)
    {
        Relic[] found = chest == 3 ? [Relic.Key] : [];
        (screen.Video, screen.Next, screen.Stage) = ((Icon.Video, "+3"), chest, (1, 3));
        (screen.QuestsTab.Badge.Count, screen.ShopTab.Badge.Count) = (2, 1);
        screen.Garden.Show(field, Savings.All[chest].Chest, [.. found, .. SampleField.WantedIn(field)], found);
    }
}
