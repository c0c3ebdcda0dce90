namespace Stories;

sealed class EvidenceDebugPage(Evidence evidence, EvidencePlan plan, CoreTutorialService scenes, GameStats stats, EvidenceButton button) : IDebugPage
{
    public string Name => "Evidence";

    [DebugAction("Find the next clue", "Without its scene.")]
    public string Find()
    {
        if (scenes.GetNextEvidenceTutorials() is not { } next)
            return "Nothing is left to find here.";
        PrefsManager.SetBool(next.TutorialKeyString, true);
        evidence.Tell();
        plan.ShowEvidenceAsync(next, scenes.Token).Detach();
        return $"{evidence.Found}";
    }

    [DebugAction("Claim all that is ready")]
    public string Claim()
    {
        var ready = evidence.Ready.ToArray();
        evidence.Claim(ready, _ => button.Round).Detach();
        return $"{evidence.GetGems(ready)} gems";
    }

    [DebugAction("Open the top secret drawers", "For this state.")]
    public void OpenSecrets()
    {
        Case.OpenSecrets(stats.LevelNumber);
        evidence.Tell();
    }

    [DebugAction("Open the board")]
    public void Open() => button.Board.OpenByFade();

    [DebugAction("Reset", "Nothing was found or paid in this state. The scenes come again with the next start.")]
    public void Reset()
    {
        var file = evidence.Case;
        foreach (var key in scenes.Tutorials.OfType<IEvidenceTutorial>().Where(scene => scene.State == file.State && scene.IsEvidence).Select(scene => scene.TutorialKeyString)
            .Concat([file.FreeRow, file.EliteRow, file.PassEnd, file.Told, PrefKeys.EvidenceCollectedRewards]))
            PrefsManager.DeleteKey(key);
        evidence.Tell();
    }
}
