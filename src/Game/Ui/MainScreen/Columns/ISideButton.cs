using Engine;

namespace Game;

/// <summary>
/// A feature's button at the side of the main screen. The feature registers it with the level's services, keeps what
/// <see cref="Build"/> made, and shows, hides and updates it.
/// </summary>
public interface ISideButton
{
    /// <summary>Decides the column and the place in it.</summary>
    GameScreenScrollElementType Type { get; }

    /// <summary>With it, the button isn't there until its feature is announced, and locked until that opens.</summary>
    FeatureGate? Gate => null;

    /// <summary>Called once, with the screen.</summary>
    RoundButton Build(Kit kit);
}
