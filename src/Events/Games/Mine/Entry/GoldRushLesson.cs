using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The first time that the mine is open, the hero takes the player down: dig a block, wait or drill, trade the nuggets.</summary>
sealed class GoldRushLesson(BaseTutorialService tutorials, GoldRushGame game, GoldMine mine, GoldRushButton button, MUI ui)
    : QueuedTutorial(tutorials, GoldRushKeys.LessonEnded, Turn)
{
    static readonly QueuedEventType Turn = new(75);

    protected override bool IsNews => true;

    /// <summary>Gone when the event ends in the midst of it.</summary>
    MineScreen? Page => ui.OpenedWindows.OfType<MineScreen>().FirstOrDefault(window => !window.IsClosing);

    bool IsOver => Page is null;

    public override void Subscribe() => Disposable.Add(game.Event.State.Where(state => state == Active).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (game.Event.State.CurrentValue != Active)
            return;
        var guide = Run.Guide(typeof(MineScreen));
        await guide.Settle();
        var column = ui.GetWindow<GameScreen>().ColumnOf(button.Type);
        // The button may have come in this very moment, and needs its place first.
        await Wait.Frames(2, token);
        await column.Focus(button.Type, token);
        using (column.Freeze())
            await guide.Lead(() => button.Button.Node, () => Page is not null || game.Event.State.CurrentValue != Active, "gold_rush_lesson_1");
        // Who is there has found it, whatever happens now.
        End();
        await guide.Expect(() => IsOver || game.IsIdle, seconds: 20);
        // Whoever has been there knows how to dig.
        if (Page is not { } page || !mine.IsNew)
            return;
        var (block, before) = (new Cell(2, 0), mine.Plan.Number);
        using (guide.Allow(page.Mountain))
            await guide.Lead(() => page.PlaceOf(block).Node, () => IsOver || page.Bubble.Block is not null, "gold_rush_lesson_2");
        await guide.Lead(() => page.Bubble.Start.Node, () => IsOver || mine.Digging is not null, "gold_rush_lesson_3");
        await guide.Expect(() => IsOver || game.IsIdle, seconds: 20);
        await guide.Lead(() => page.Bubble.Drill.Node, () => IsOver || mine.Digging is null, "gold_rush_lesson_4");
        await guide.Expect(() => IsOver || game.IsIdle, seconds: 20);
        if (!IsOver)
            await guide.Explain(page.TradeButton.Node, "gold_rush_lesson_5");
    }
}

/// <summary>Apart from the game itself, for games without lessons.</summary>
sealed class GoldRushLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<GoldRushLesson>(TutorialOrder.GoldRush);
}
