namespace Events;

/// <summary>Lets the player win his first miles, and then shows him what multiplies the next ones.</summary>
sealed class BoardGameLesson(BaseTutorialService tutorials, RoadTrip game, BoardGameProgress trip, BoardGameThemeService themes, MUI ui)
    : GameLesson<BoardGameScreen>(tutorials, game, GameScreenScrollElementType.BoardGame, "boardgame_lesson_1", BoardGameKeys.LessonEnded, ui)
{
    protected override string Line => themes.CurrentTheme.Say(base.Line);
    protected override Node? Room => Page?.Room;

    protected override async Task Teach(BoardGameScreen page, Guide guide, CancellationToken token)
    {
        // Players who have spun the wheel before know how to play.
        if (!trip.IsNew)
            return;
        if (page.Partner is { } partner)
            await guide.Explain(partner, "boardgame_lesson_2");
        using var luck = Run.Take(() => game.Lucky.Enqueue(StopColor.Yellow), game.Lucky.Clear);
        game.PayFirstSpin();
        await guide.Lead(() => page.SpinButton.Node, () => IsOver || trip.Score > 0, "boardgame_lesson_3", () => Page?.Wheel);
        await WaitForPage(guide);
        if (!IsOver && page is { Stop: { } car, Multipliers: [var first, .. var others] })
            await guide.Explain(first, "boardgame_lesson_4", [car, .. others]);
    }
}

/// <summary>The lesson in a module of its own, since some games run without lessons.</summary>
sealed class BoardGameLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<BoardGameLesson>(TutorialOrder.BoardGame);
}
