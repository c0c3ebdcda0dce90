namespace Game;

/// <summary>Something besides the business's own income that each new star brings.</summary>
public interface IStarGain
{
    /// <summary>The picture of what the next star brings; null when it brings nothing.</summary>
    Sprite? Icon { get; }
}
