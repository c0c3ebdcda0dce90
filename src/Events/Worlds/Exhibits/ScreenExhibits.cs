using Gallery;

namespace Events;

/// <summary>What the five worlds share on the screen.</summary>
sealed class ScreenExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<LevelEventGameScreen>((_, _) => { }, @event: "swamp");
    }
}
