using R3;

namespace Features;

/// <summary>The first companies stand at the gates: the hero says what they want, and how to let them in.</summary>
sealed class MiniOrdersLesson(BaseTutorialService tutorials, MiniOrdersService orders, MUI ui)
    : QueuedTutorial(tutorials, MiniOrdersKeys.MiniOrdersTutorialStep, Urgency.Lesson)
{
    protected override int Breath => 20;

    public override void Subscribe() => Disposable.Add(orders.State.Where(state => state == MiniOrdersState.Ready).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        // The player has let somebody in, or turned all away, while the lesson waited.
        if (orders.State.CurrentValue != MiniOrdersState.Ready)
        {
            End();
            return;
        }
        var (gates, guide) = (ui.GetWindow<MiniOrdersWindow>(), Run.Guide(typeof(MiniOrdersWindow)));
        await guide.LeadAside(GameScreenScrollElementType.MiniOrders, () => gates.IsOpened.CurrentValue, "mini_orders_lesson");
        End();
        using (guide.Allow(gates.Node))
            await gates.WaitClosed(token);
    }
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class MiniOrdersLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<MiniOrdersLesson>(TutorialOrder.MiniOrders);
}
