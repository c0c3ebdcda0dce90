using MessagePack;

namespace LiveOps;

/// <summary>Parts of one car.</summary>
[MessagePackObject]
public sealed record CarRewardItem : IRewardItem
{
    [Key(0)] public CarType CarType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.Car;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCarType => CarMap.Data.GetValueOrDefault(CarType);

    public override string ToString() => $"{Type}-{CarType}: {Count}";
}

/// <summary>The cars of the Autopark.</summary>
public enum CarType
{
    None, Trailbrick4x4, Rusty67, Pappy, Hailstorm, Haulgator, Growler, Dunesaur, Sirenator, Strongbox,
    Burnie, HighRoller, Overdrive,
}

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
