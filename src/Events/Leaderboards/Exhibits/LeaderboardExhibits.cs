using Gallery;

namespace Events;

/// <summary>Races in all their states.</summary>
sealed class LeaderboardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of("leaderboard", new(50, 12, 15));
        yield return Of("leaderboard-first", new(50, 1, 1));
        yield return Of("leaderboard-last", new(50, 50, 50));
        yield return Of("leaderboard-new", new(50, 6, 0, factor: 0));
        yield return Of("leaderboard-alone", new(1, 1, 0));
        yield return Of("leaderboard-two", new(2, 2, 0, name: "TwentyLettersInAName"));
        yield return Of("leaderboard-three", new(3, 3, 0));
        yield return Of("leaderboard-thousands", new(50, 20, 20, factor: 12345, firstPlace: 1201));
        yield return Of("leaderboard-no-answer", new(0, 1, 0));
        foreach (var place in new[] { 1, 3, 7, 38 })
            yield return WindowExhibit.Of<RaceResultScreen>((window, _) => window.OpenByFade(
                new(GeneralRace.RaceLook, place, GeneralLeaderboardBalanceConfig.Read().Prizes.Of(place)!, () => Task.FromResult<IReadOnlyList<Reward>?>([]))), $"race-result-{place}");
        yield return WindowExhibit.Of<RacePendingPopup>();
        yield return new LevelExhibit("event-lessons", "race-podium", level =>
        {
            var guide = level.Get<BaseTutorialService>().BeginRun().Guide(typeof(LeaderboardScreen));
            var screen = level.Get<MUI>().ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(new SampleRace(50, 12, 15));
            guide.Explain(screen.Podium, "General_Leaderboard_Tutorial_2").Detach();
        });
    }

    static Exhibit Of(string name, SampleRace race) => WindowExhibit.Of<LeaderboardScreen>((window, _) => window.OpenByFade(race), name);
}
