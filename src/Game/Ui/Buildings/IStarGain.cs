using Engine;

namespace Game;

/// <summary>Brings something with each new star of a business, besides what the business itself has of it.</summary>
public interface IStarGain
{
    /// <summary>Of what it brings now, if anything.</summary>
    Sprite? Icon { get; }
}
