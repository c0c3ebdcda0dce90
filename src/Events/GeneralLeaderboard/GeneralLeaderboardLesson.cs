using R3;

namespace Events;

/// <summary>
/// When the player has won his first trophies, the hero takes him to the race and shows him around. Begins there if he opens it by himself before.
/// </summary>
sealed class GeneralLeaderboardLesson(BaseTutorialService tutorials, GeneralRace race, GeneralLeaderboardButton button, MUI ui)
    : QueuedTutorial(tutorials, GeneralLeaderboardKeys.GeneralLeaderboardFirstEventTutorialEnded, Urgency.EventLesson)
{
    protected override bool IsNews => true;

    /// <summary>Without an answer from the backend, there is nobody to show. He may ask again.</summary>
    protected override bool IsPageIdle => Board is { HasDrivers: true };

    public override void Subscribe()
    {
        Disposable.Add(race.Event.IsJoined.Where(isJoined => isJoined).Take(1).Subscribe(_ => CreateEvent()));
        // The races of detours have the same window.
        Disposable.Add(ui.WindowOpened.OfType<Window, LeaderboardScreen>().Where(screen => screen.Model == race.Board).Subscribe(screen => PlayOn(screen).Detach()));
    }

    protected override async Task Play(CancellationToken token)
    {
        if (!race.Event.IsJoined.CurrentValue)
            return;
        var guide = Run.Guide(typeof(LeaderboardScreen));
        if (!await guide.LeadTo<LeaderboardScreen>(race.Event, ui, button.Type, "General_Leaderboard_Tutorial_1"))
            return;
        // The player has found the race: even if the lesson breaks off now, it doesn't come again.
        End();
        await guide.Expect(() => Board is null or { IsLoaded: true });
        foreach (var (find, hint) in new (Func<LeaderboardScreen, Node>, string)[]
        {
            (screen => screen.Podium, "General_Leaderboard_Tutorial_2"), (screen => screen.OwnRow, "General_Leaderboard_Tutorial_3"),
            (screen => screen.Timer, "General_Leaderboard_Tutorial_4"),
        })
            if (Board is { HasDrivers: true } board)
                await guide.Explain(find(board), hint);
        await guide.Lead(() => Board?.Rules, () => Board is null || ui.Open<GeneralLeaderboardInfoScreen>() is not null, "General_Leaderboard_Tutorial_5");
    }

    /// <summary>Null if the race ends during the lesson.</summary>
    LeaderboardScreen? Board => ui.Open<LeaderboardScreen>();
}

/// <summary>The lesson in a module of its own, since some games run without lessons.</summary>
sealed class GeneralLeaderboardLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<GeneralLeaderboardLesson>(TutorialOrder.GeneralLeaderboard);
}
