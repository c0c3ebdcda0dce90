namespace Game;

/// <summary>The tutorials of the campaign, and how far its story has come.</summary>
public sealed class CoreTutorialService(
    Scope level, QueuedEventsController queue, RayCastService taps, MUI ui, GameStats stats, MLevelStats levelStats, ICurrentLevel current)
    : BaseTutorialService(level, queue, taps, ui)
{
    /// <summary>The scenes of the present state, in the order in which they are told.</summary>
    IEnumerable<IEvidenceTutorial> Scenes =>
        Tutorials.OfType<IEvidenceTutorial>().Where(scene => (int)scene.State == stats.StateNumber).OrderBy(scene => scene.TutorialLevelIndex);

    /// <summary>How much evidence the player has seen in the present state.</summary>
    public int GetEvidenceEndedTutorialsCount() => Scenes.Count(scene => scene is { IsEvidence: true, IsNotEnded: false });

    /// <summary>The scene that brings the next evidence of the present state.</summary>
    public IEvidenceTutorial? GetNextEvidenceTutorials() => Scenes.FirstOrDefault(scene => scene is { IsEvidence: true, IsNotEnded: true });

    /// <summary>Once for each save, scenes that belong to earlier places count as seen, and all others are still to be told.</summary>
    protected override void OnRegistered()
    {
        if (PrefsManager.GetBool(PrefKeys.HasSceneReplay))
            return;
        PrefsManager.Together(() =>
        {
            StateTutorials.ResetAllTutorialPrefs();
            foreach (var scene in Scenes.Where(IsBehind))
                PrefsManager.SetBool(scene.TutorialKeyString, true);
            PrefsManager.SetBool(PrefKeys.HasSceneReplay, true);
        });
    }

    bool IsBehind(IEvidenceTutorial scene)
    {
        var levelIndex = stats.LevelNumber % Campaign.LevelsInState;
        if (scene.TutorialLevelIndex != levelIndex)
            return scene.TutorialLevelIndex < levelIndex;
        var station = current.Level.Sites[scene.TutorialStationIndex].Plot.Business;
        return levelStats.Stats.GetStat(station).UpgradedLevelNumber.Value > scene.TutorialStationLevel;
    }
}
