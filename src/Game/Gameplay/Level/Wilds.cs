namespace Game;

/// <summary>The untouched land around a level. 1 is the usual amount of everything, 0 none.</summary>
public sealed record Wilds
{
    public float Trees { get; init; } = 1;
    public float Bushes { get; init; } = 1;
    public float Stones { get; init; } = 1;

    /// <summary>How close the mountains come.</summary>
    public float Mesas { get; init; } = 1;

    /// <summary>Metres by which the mountains beside the lots stand back, to leave room for other things.</summary>
    public float Valley { get; init; }

    /// <summary>How much the ground rises and falls away from the road.</summary>
    public float Hills { get; init; } = 1;

    /// <summary>Places where nothing grows, so that the player sees what stands there.</summary>
    public IReadOnlyList<Clearing> Clearings { get; init; } = [];

    /// <summary>Another number gives another arrangement.</summary>
    public int Seed { get; init; } = 1;
}
