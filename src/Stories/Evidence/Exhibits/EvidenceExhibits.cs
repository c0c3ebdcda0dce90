using Gallery;

namespace Stories;

sealed class EvidenceExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<EvidenceBoard>((window, level) => With(level, 3, 3, window.OpenByFade));
        yield return new WindowExhibit(typeof(EvidenceBoard), "clues-unpaid", level => With(level, 7, 7, () => level.Get<MUI>().ShowWindowByFade<EvidenceBoard>(), paid: 0));
        yield return new WindowExhibit(typeof(EvidenceBoard), "plan-due", level =>
        {
            level.Get<Evidence>().IsPlanDue = true;
            With(level, 5, 6, () => level.Get<MUI>().ShowWindowByFade<EvidenceBoard>());
        });
        yield return WindowExhibit.Of<ClueCabinet>((window, level) => With(level, 3, 3, window.OpenByFade));
        yield return WindowExhibit.Of<EvidenceFound>((window, _) => window.OpenByFade(new(Case.All[0], 0)));
        yield return new WindowExhibit(typeof(EvidenceMap), "map-of-oregon", level => On(level, StateName.Oregon, 5));
        yield return new WindowExhibit(typeof(EvidenceMap), "map-of-california", level => On(level, StateName.California, 6));
        yield return WindowExhibit.Of<TutorialFader>((fader, _) => fader.OpenByFade(new("ArrestLabel0", ArrestModels.TwoSlices)));
        foreach (var file in Case.All)
            yield return new LevelExhibit("evidence", $"clues-{file.State}".ToLowerInvariant(), level => level.Get<MUI>().Overlay.Add(Sheet(file)));
    }

    /// <param name="found">Clues that the player has.</param>
    /// <param name="revealed">Clues that have already dropped onto the board.</param>
    /// <param name="paid">Clues whose gems the player has taken.</param>
    static void With(Scope level, int found, int revealed, Action open, int paid = 2)
    {
        foreach (var clue in Case.All[0].Clues.Take(found))
            PrefsManager.SetBool(clue.Scene, true);
        PrefsManager.SetInt(PrefKeys.EvidenceCollectedRewards, revealed);
        level.Get<Evidence>().Note([.. Enumerable.Range(0, paid).Select(step => new Drawer(step, IsSecret: false))]);
        open();
    }

    /// <summary>Shows the evidence of another state than the level's own.</summary>
    static void On(Scope level, StateName state, int found)
    {
        var evidence = level.Get<Evidence>();
        evidence.Case = Case.All[(int)state];
        foreach (var clue in evidence.Case.Clues.Take(found))
            PrefsManager.SetBool(clue.Scene, true);
        evidence.Note([.. Enumerable.Range(0, found - 1).Select(step => new Drawer(step, IsSecret: false))]);
        level.Get<MUI>().ShowWindowByFade<EvidenceMap>();
    }

    /// <summary>All clues of a state on one sheet.</summary>
    static Node Sheet(Case file)
    {
        var kit = new Kit();
        var grid = kit.Grid(3, 400, 440);
        grid.With([.. file.Clues.Select(clue => kit.Photograph(clue, 400, 440, 62).Node)]);
        return Node.Ui("sheet").Fill().With(kit.Surface(Papers.Night).Fill(), grid.Sized(1290, 2200).At(Corner.Center));
    }
}
