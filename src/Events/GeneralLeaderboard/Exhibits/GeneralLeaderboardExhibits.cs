using Gallery;

namespace Events;

sealed class GeneralLeaderboardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<GeneralLeaderboardInfoScreen>();
        yield return WindowExhibit.Of<GeneralLeaderboardActiveAnnouncePopup>((popup, _) =>
        {
            popup.Init(() => 259_200, popup => popup.CloseByFade());
            popup.OpenByFade();
        });
    }
}
