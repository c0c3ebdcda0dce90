namespace Events;

/// <summary>What the steps of a festival are made of.</summary>
public abstract class LadderLook
{
    public const float MarkSize = 158;

    /// <summary>The first step is the lowest.</summary>
    public virtual bool Rises => false;

    /// <summary>Left of the rewards, for whoever brings them.</summary>
    public virtual float HeadWidth => 0;

    /// <summary>Behind all steps.</summary>
    public abstract Sprite Table { get; }

    /// <summary>From step to step.</summary>
    public abstract Sprite Line(bool isDone);

    /// <summary>What a step's reward lies on.</summary>
    /// <param name="number">From 1 on, as everywhere here.</param>
    public abstract Sprite Board(float width, float height, TrackPlaceState state, int number);

    public abstract Sprite Plate(bool isWarm);

    /// <summary>The step itself, on the line.</summary>
    public abstract Image Mark(Kit kit, int number, bool isReached);

    /// <summary>Around the letters.</summary>
    public abstract uint Dark(bool isWarm);

    public virtual Image? Head(Kit kit, int number, bool isWarm) => null;
}
