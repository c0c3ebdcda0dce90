using Engine;

namespace Game;

/// <summary>The main screen on the campaign's levels.</summary>
public sealed class CoreGameScreen : GameScreen
{
    /// <summary>Shows how many stars the player needs for the next part of the level.</summary>
    public LevelProgressBar LevelProgressBar { get; private set; }

    protected override Node Top(Kit kit) => LevelProgressBar = kit.LevelProgressBar().At(Corner.Top, 0, -169).Lies(bar => bar.At(Corner.TopLeft, 1140, -25));
}
