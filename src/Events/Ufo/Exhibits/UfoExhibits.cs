using Gallery;

namespace Events;

/// <summary>The pass at its beginning, after some days, and after its last level.</summary>
sealed class UfoExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of(nameof(UfoPassPage), 1260, 12);
        yield return Of("ufo-pass-begins", 0, 0);
        yield return Of("ufo-pass-ends", 2960, 30);
        yield return WindowExhibit.Of<UfoComingSoonPopup>((popup, _) =>
        {
            popup.Initialize(() => 223_200);
            popup.OpenByFade();
        }, "ufo-pass-soon");
        yield return Beyond("ufo-pass-full", hasTicket: false);
        yield return Beyond("ufo-pass-souvenirs", hasTicket: true);
        yield return WindowExhibit.Of<UfoPassPage>((page, level) =>
        {
            level.Get<UfoPass>().Event.Show(CalendarEventState.Active, null, 367_200);
            Show(page, level, 1260, 12, page => page.QuestsTab.Click());
        }, "ufo-quests");
        yield return WindowExhibit.Of<UfoActiveAnnouncePopup>((popup, _) =>
        {
            popup.Init(() => 500_000, popup => popup.CloseByFade());
            popup.OpenByFade();
        });
        yield return WindowExhibit.Of<MoonTicketPopup>();
        yield return WindowExhibit.Of<SaturnTicketPopup>();
        yield return WindowExhibit.Of<UfoRules>();
        yield return new LevelExhibit("ufo", "visitors-on-the-road", level =>
        {
            GiveCard(level);
            level.Get<UfoVisit>().Start();
        });
    }

    /// <summary>The pass after its last level, when photos buy souvenirs.</summary>
    static Exhibit Beyond(string name, bool hasTicket) => WindowExhibit.Of<UfoPassPage>((page, level) => Show(page, level, 3140, 30, page =>
    {
        if (hasTicket)
        {
            level.Get<UfoPass>().Track.Note(Enumerable.Range(0, 30).Select(step => new TrackPlace(step, 1)));
            level.Get<UfoPass>().Open(1);
        }
    }), name);

    static void GiveCard(Scope level)
    {
        level.Get<GameStats>().SetLevelNumber(1);
        level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, 1));
    }

    /// <param name="taken">How many levels' free rewards were taken.</param>
    static Exhibit Of(string name, int photos, int taken) => WindowExhibit.Of<UfoPassPage>((page, level) => Show(page, level, photos, taken, _ => { }), name);

    static void Show(UfoPassPage page, Scope level, int photos, int taken, Action<UfoPassPage> then)
    {
        var pass = level.Get<UfoPass>();
        pass.Track.Earn(photos);
        pass.Track.Note(Enumerable.Range(0, taken).Select(step => new TrackPlace(step, 0)));
        page.Enter(hoursLeft: 102, () =>
        {
            page.Lay();
            then(page);
        });
    }
}
