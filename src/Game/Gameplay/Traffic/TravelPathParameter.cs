namespace Game;

/// <summary>One leg of a car's road.</summary>
public sealed class TravelPathParameter(BezierPath path, LevelPath? levelPath = null)
{
    public TravelPathParameter(LevelPath levelPath) : this(levelPath.Path, levelPath) { }

    /// <summary>Driven from its start to its end.</summary>
    public BezierPath Path => path;

    /// <summary>Tells where the leg is paved. A leg without one is paved everywhere.</summary>
    public LevelPath? LevelPath => levelPath;

    /// <summary>The car reverses.</summary>
    public bool Backwards { get; init; }

    /// <summary>The car is moved along without turning.</summary>
    public bool IsHorizontal { get; init; }

    /// <summary>A section for one car at a time that this leg belongs to.</summary>
    public SemaphoreObject? Semaphore { get; init; }

    /// <summary>Set on a stretch of a lane where a lot's way out ends, and on the last leg of that way.</summary>
    public Junction? Crosses { get; init; }
    public Junction? Joins { get; init; }

    public BarrierObject? Barrier { get; init; }

    /// <summary>True where cars wait for the barrier; false where their coming closes it.</summary>
    public bool SlaveBarrier { get; init; }

    /// <summary>The leg in the net of all paths.</summary>
    internal GraphNode? Node { get; set; }
}
