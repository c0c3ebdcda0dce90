namespace Features;

/// <summary>
/// A server may switch players between cars and cards who chose long ago. It does so when they next start the game, and what they had of the other
/// collection is kept.
/// </summary>
sealed class CollectionSwitch(CollectionChoice choice, MRemoteConfig remote, GameStats stats)
{
    public void OnAwake()
    {
        // On the first level, the lesson lets the player choose.
        var isAsked = choice.Kind.CurrentValue == CollectionKind.Undecided && stats.LevelNumber == 0;
        if (!isAsked && bool.TryParse(remote.GetFeatureFlagString("autopark"), out var isCars) && isCars != choice.IsCars)
            choice.Decide(isCars ? CollectionKind.Cars : CollectionKind.Cards);
    }
}
