namespace Features;

/// <summary>
/// A server may open or close the collection of cars for players who have long made up their minds. It is so from their next visit on, and what they had
/// of the other collection waits.
/// </summary>
sealed class CollectionSwitch(CollectionChoice choice, MRemoteConfig remote, GameStats stats)
{
    public void OnAwake()
    {
        // On the first level, the lesson asks.
        var isAsked = choice.Kind.CurrentValue == CollectionKind.Undecided && stats.LevelNumber == 0;
        if (!isAsked && bool.TryParse(remote.GetFeatureFlagString("autopark"), out var isCars) && isCars != choice.IsCars)
            choice.Decide(isCars ? CollectionKind.Cars : CollectionKind.Cards);
    }
}
