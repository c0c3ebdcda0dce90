using R3;

namespace Features;

/// <summary>The first companies stand at the gates: the hero says what they want, and how to let them in.</summary>
sealed class MiniOrdersLesson(BaseTutorialService tutorials, MiniOrdersService orders, MiniOrdersButton button, MUI ui)
    : QueuedTutorial(tutorials, MiniOrdersKeys.MiniOrdersTutorialStep, Urgency.Lesson)
{
    public override void Subscribe() => Disposable.Add(orders.State.Where(state => state == MiniOrdersState.Ready).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        var guide = Run.Guide();
        await guide.Settle();
        var column = ui.GetWindow<GameScreen>().ColumnOf(button.Type);
        await column.Focus(button.Type, token);
        End();
        using (column.Freeze())
            await guide.Explain(button.Button.Node, "mini_orders_lesson");
    }
}

/// <summary>Apart from mini orders themselves, for games without lessons.</summary>
sealed class MiniOrdersLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<MiniOrdersLesson>(TutorialOrder.MiniOrders);
}
