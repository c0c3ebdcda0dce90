using Gallery;

namespace Events;

sealed class GeneralLeaderboardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() => [WindowExhibit.Of<GeneralLeaderboardInfoScreen>(), WindowExhibit.Of<GeneralLeaderboardActiveAnnouncePopup>()];
}
