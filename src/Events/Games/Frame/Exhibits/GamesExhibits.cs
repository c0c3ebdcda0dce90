using Gallery;

namespace Events;

/// <summary>What all mini-games show.</summary>
sealed class GamesExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() => [WindowExhibit.Of<GameOverPopup>()];
}
