using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The first time that the board lies there, the hero lets the player collect something, and cash it in.</summary>
sealed class BoardGameLesson(BaseTutorialService tutorials, RoadTrip game, BoardGameProgress trip, BoardGameButton button, MUI ui)
    : QueuedTutorial(tutorials, BoardGameKeys.LessonEnded, Turn)
{
    static readonly QueuedEventType Turn = new(75);

    protected override bool IsNews => true;

    /// <summary>Gone when the event ends in the midst of it.</summary>
    BoardGameScreen? Page => ui.OpenedWindows.OfType<BoardGameScreen>().FirstOrDefault(window => !window.IsClosing);

    bool IsOver => Page is null;

    public override void Subscribe() => Disposable.Add(game.Event.State.Where(state => state == Active).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (game.Event.State.CurrentValue != Active)
            return;
        var guide = Run.Guide(typeof(BoardGameScreen));
        await guide.Settle();
        var column = ui.GetWindow<GameScreen>().ColumnOf(button.Type);
        // The button may have come in this very moment, and needs its place first.
        await Wait.Frames(2, token);
        await column.Focus(button.Type, token);
        using (column.Freeze())
            await guide.Lead(() => button.Button.Node, () => Page is not null || game.Event.State.CurrentValue != Active, "boardgame_lesson_1");
        // Who is there has found it, whatever happens now.
        End();
        await WaitForHim();
        // Whoever has been there knows how to spin.
        if (IsOver || !trip.IsNew)
            return;
        using var luck = Run.Take(() => game.Lucky.Enqueue(StopColor.Blue), game.Lucky.Clear);
        game.Lucky.Enqueue(StopColor.Yellow);
        await guide.Lead(() => Page?.SpinButton.Node, () => IsOver || trip.Multiplier > 0, "boardgame_lesson_2");
        await WaitForHim();
        await guide.Lead(() => Page?.SpinButton.Node, () => IsOver || trip.Score > 0, "boardgame_lesson_3");
        await WaitForHim();
        if (Page?.Sign is { } sign)
            await guide.Explain(sign, "boardgame_lesson_4");

        Task WaitForHim() => guide.Expect(() => IsOver || game.IsIdle, seconds: 20);
    }
}

/// <summary>Apart from the game itself, for games without lessons.</summary>
sealed class BoardGameLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<BoardGameLesson>(TutorialOrder.BoardGame);
}
