namespace Game;

/// <summary>
/// A feature's button at the side of the main screen. The feature registers it with the level's services. It keeps the result of <see cref="Build"/>,
/// and shows, hides and updates the button itself.
/// </summary>
public interface ISideButton
{
    /// <summary>Sets the button's column and its place there.</summary>
    GameScreenScrollElementType Type { get; }

    /// <summary>If set, the button is hidden until the feature is announced, and locked until it opens.</summary>
    FeatureGate? Gate => null;

    /// <summary>Called once, when the main screen is built.</summary>
    RoundButton Build(Kit kit);
}
