using R3;

namespace Events;

/// <summary>The button of the race in an event's level, with the player's place.</summary>
sealed class LevelEventRaceButton(LevelEvents events, LevelEventRaces races, MUI ui) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.LevelEvents;

    public RoundButton Build(Kit kit)
    {
        var (button, board) = (kit.RoundEventButton(Icon.Trophy, new(0xB98AFF, 0x6E42D8)), races[events.Here!].Board);
        button.Clicked += () => ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(board, WindowOpenSource.Manual);
        button.Own(board.Place.Subscribe(place =>
        {
            button.Node.ActiveSelf = place > 0;
            button.Text = place > 0 ? RaceTexts.Place(place) : "";
        }));
        return button;
    }
}
