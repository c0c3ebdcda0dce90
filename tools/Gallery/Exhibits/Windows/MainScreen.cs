using Game;

namespace Gallery;

/// <summary>The screen that lies over the level.</summary>
sealed class MainScreen : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<CoreGameScreen>((_, _) => { });
    }
}
