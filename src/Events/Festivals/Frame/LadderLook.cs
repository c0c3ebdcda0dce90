namespace Events;

/// <summary>How a festival's ladder looks.</summary>
public abstract class LadderLook
{
    public const float MarkSize = 158;

    /// <summary>The first step is at the bottom.</summary>
    public virtual bool Rises => false;

    /// <summary>The room at the left of the rewards for the figure on a parade car; 0 where there is none.</summary>
    public virtual float HeadWidth => 0;

    /// <summary>The ground behind all steps.</summary>
    public abstract Sprite Table { get; }

    /// <summary>The line from step to step.</summary>
    public abstract Sprite Line(bool isDone);

    /// <summary>What the reward of a step lies on.</summary>
    /// <param name="number">The step's number, counted from 1 as everywhere in this class.</param>
    public abstract Sprite Board(float width, float height, TrackPlaceState state, int number);

    public abstract Sprite Plate(bool isWarm);

    /// <summary>The round mark of a step, on the line.</summary>
    public abstract Image Mark(Kit kit, int number, bool isReached);

    /// <summary>The outline of letters.</summary>
    public abstract uint Dark(bool isWarm);

    public virtual Image? Head(Kit kit, int number, bool isWarm) => null;
}
