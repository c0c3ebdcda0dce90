using Gallery;

namespace Events;

/// <summary>The pass as it is after some days, at its beginning, and beyond its last level.</summary>
sealed class UfoExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of(nameof(UfoPassPage), 1260, 12);
        yield return Of("ufo-pass-begins", 0, 0);
        yield return Of("ufo-pass-ends", 2960, 30);
        yield return WindowExhibit.Of<UfoPassPage>((page, level) =>
        {
            level.Get<UfoQuests>().Begin(level.Get<UfoPass>());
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
        yield return WindowExhibit.Of<UfoVisitPopup>((popup, level) =>
        {
            GiveCard(level);
            popup.OpenByFade();
        });
        yield return new LevelExhibit("ufo", "visitors-on-the-road", level =>
        {
            GiveCard(level);
            level.Get<UfoVisit>().Start();
        });
    }

    static void GiveCard(Scope level) => level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, 1));

    /// <param name="taken">Levels whose free rewards are gone.</param>
    static Exhibit Of(string name, int photos, int taken) => WindowExhibit.Of<UfoPassPage>((page, level) => Show(page, level, photos, taken, _ => { }), name);

    static void Show(UfoPassPage page, Scope level, int photos, int taken, Action<UfoPassPage> then)
    {
        var pass = level.Get<UfoPass>();
        pass.Track.Earn(photos);
        pass.Track.Note(Enumerable.Range(0, taken).Select(step => new TrackPlace(step, 0)));
        page.Time.Text = TimeSpan.FromHours(102).FormatTimeShort();
        page.BaseOpened += Begin;
        page.OpenByFade();

        void Begin(Window _)
        {
            page.BaseOpened -= Begin;
            page.Lay();
            then(page);
        }
    }
}
