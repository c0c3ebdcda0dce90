namespace Events;

/// <summary>Gives trophies, and opens the race whatever its state is.</summary>
sealed class GeneralLeaderboardDebugPage(GeneralRace race, GeneralLeaderboardTokens tokens, RaceFinish finish, MUI ui) : IDebugPage
{
    public string Name => "Top drivers";

    [DebugAction("Win trophies", "Only while a race is on")]
    public string Give(int amount)
    {
        tokens.Give(amount, "debug");
        return $"{race.Tokens.CurrentAmount}";
    }

    [DebugAction("State of the race")]
    public string Tell() => $"{race.Event.State}, joined: {race.Event.IsJoined}, place {race.Board.Place}, result: {race.Board.Results.State}, " +
        $"{race.Event.SecondsLeft.CurrentValue.FormatTimeEV4Max2()} left";

    [DebugAction("Show the race")]
    public void Show() => ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(race.Board);

    [DebugAction("Show its result")]
    public void ShowResult() => finish.Show(race.Board).Detach();
}
