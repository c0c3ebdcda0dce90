namespace Events;

/// <summary>Lets the player collect a multiplier, and then win miles with it.</summary>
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
        using var luck = Run.Take(() => game.Lucky.Enqueue(StopColor.Blue), game.Lucky.Clear);
        game.Lucky.Enqueue(StopColor.Yellow);
        game.PayFirstSpin();
        await guide.Lead(() => page.SpinButton.Node, () => IsOver || trip.Multiplier > 0, "boardgame_lesson_2");
        await WaitForPage(guide);
        await guide.Lead(() => page.SpinButton.Node, () => IsOver || trip.Score > 0, "boardgame_lesson_3", () => Page?.Hub);
        await WaitForPage(guide);
        if (!IsOver && page.Sign is { } sign)
            await guide.Explain(sign, "boardgame_lesson_4");
        if (!IsOver && page.Partner is { } partner)
            await guide.Explain(partner, "boardgame_lesson_5");
    }
}

/// <summary>The lesson in a module of its own, since some games run without lessons.</summary>
sealed class BoardGameLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<BoardGameLesson>(TutorialOrder.BoardGame);
}
