namespace Game;

/// <summary>A kind of car, and how often it comes.</summary>
public sealed record CarWeightPair(CarKind Kind, int Weight)
{
    /// <summary>From so many open businesses on, cyber cars know that there is a charging station, and from this level of it on, that it is good.</summary>
    const int KnownFrom = 3, GoodFrom = 10;

    /// <summary>Cyber cars flock to a level where they can charge.</summary>
    public float GetWeight(LevelStats level)
    {
        if (Kind.CarType != CarType.Cyber || !level.Stations.TryGetValue(StationType.ChargingStation, out var chargers)
            || level.GetUnlockedBuildingAmount() is var open && open < KnownFrom)
            return Weight;
        var weight = 5 * open + 14f;
        return chargers.UpgradedLevelNumber.Value < GoodFrom ? weight / 2 : weight;
    }
}
