namespace LiveOps;

/// <summary>The cars and the game's ids for them.</summary>
public static class CarMap
{
    public static readonly IReadOnlyDictionary<CarType, string?> Data = new OrderedDictionary<CarType, string?>
    {
        [CarType.None] = null,
        [CarType.Trailbrick4x4] = "trailbrick_4x4",
        [CarType.Rusty67] = "rusty_67",
        [CarType.Pappy] = "pappy",
        [CarType.Hailstorm] = "hailstorm",
        [CarType.Haulgator] = "haulgator",
        [CarType.Growler] = "growler",
        [CarType.Dunesaur] = "dunesaur",
        [CarType.Sirenator] = "sirenator",
        [CarType.Strongbox] = "strongbox",
        [CarType.Burnie] = "burnie",
        [CarType.HighRoller] = "high_roller",
        [CarType.Overdrive] = "overdrive",
    };
}
