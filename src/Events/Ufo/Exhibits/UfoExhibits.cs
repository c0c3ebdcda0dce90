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
        yield return WindowExhibit.Of<UfoStop>(name: "ufo-pass-soon");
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

    /// <summary>The last level is done, and photos go on coming.</summary>
    static Exhibit Beyond(string name, bool hasTicket) => WindowExhibit.Of<UfoPassPage>((page, level) => Show(page, level, 3140, 30, page =>
    {
        if (hasTicket)
        {
            level.Get<UfoPass>().Track.Note(Enumerable.Range(0, 30).Select(step => new TrackPlace(step, 1)));
            level.Get<UfoPass>().Open(1);
        }
        Furnish(page, hasTicket).Detach();
    }), name);

    /// <summary>As soon as the page has found its places.</summary>
    static async Task Furnish(UfoPassPage page, bool hasTicket)
    {
        await Wait.Frames(3, page.Token);
        var shelves = page.Node.Find("shelves")!;
        var list = shelves.Find("pass")!.Rect;
        list.Stretch(new(0, 200 + MoonShop.Height + 30, 0, Lying.IsNow ? 0 : 222));
        shelves.Add(MoonShop.Make(new(), souvenirs: 2, hasTicket).At(Corner.Top, 0, -206).Node);
        var bar = page.Node.Find("levels")!.All<Bar>().First();
        bar.Tones = Tones.Gold;
        bar.Label.Node.ActiveSelf = false;
        bar.Node.Add(new Kit().Value("ALBUM FULL: 2 GIFTS", Letters.Outlined(52)).Fill(new(70, 0, 70, 0)).Node);
    }

    static void GiveCard(Scope level) => level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, 1));

    /// <param name="taken">Levels whose free rewards are gone.</param>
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
