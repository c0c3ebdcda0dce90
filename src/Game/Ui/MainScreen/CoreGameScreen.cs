namespace Game;

/// <summary>The main screen in the levels of the campaign.</summary>
public sealed class CoreGameScreen : GameScreen
{
    /// <summary>The stars on the way to the next part of the level.</summary>
    public LevelProgressBar LevelProgressBar { get; private set; }

    /// <summary>The bar ends before the settings, also where a window is little wider than high.</summary>
    protected override Node Top(Kit kit) => LevelProgressBar = kit.LevelProgressBar().At(Corner.Top, 0, -169)
        .Lies(bar => bar.At(Corner.TopLeft, 1140, -25).Transform.LocalScale = new(Math.Min(1, (Lying.Width - 1310) / bar.Rect.Width)));
}
