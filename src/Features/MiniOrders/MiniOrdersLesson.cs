namespace Features;

/// <summary>The first companies stand at the gates: an arrow on the road shows where, and the hero says what they want. Everything else works as ever.</summary>
sealed class MiniOrdersLesson(BaseTutorialService tutorials, MiniOrdersService orders, MUI ui, Signpost signpost)
    : BaseTutorial(MiniOrdersKeys.MiniOrdersTutorialStep)
{
    /// <summary>For how many seconds she speaks. The arrow stays until the player has been at the gates.</summary>
    const double Talk = 8;

    bool IsTime => orders.State.CurrentValue == MiniOrdersState.Ready && ui.OpenedWindows is [GameScreen];

    GameScreenScroll Column => ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.MiniOrders);

    public override void Subscribe() => Show().Detach();

    async Task Show()
    {
        var first = await Flow.Race(tutorials.Token, WaitForVisit, token => Wait.Until(() => IsTime && tutorials.Attention.IsOnRoad && !tutorials.Queue.HasCurrentEvent, token));
        // In his next game, the player isn't told again.
        End();
        if (first == 0)
            return;
        await Column.Focus(GameScreenScrollElementType.MiniOrders, tutorials.Token);
        using (signpost.PointAt(FindWay, "mini_orders_lesson"))
            await Flow.Race(tutorials.Token, WaitForVisit, pause => Wait.Seconds(Talk, pause));
        using (signpost.PointAt(FindWay))
            await WaitForVisit(tutorials.Token);
    }

    Node? FindWay() => IsTime ? Column.FindWayTo(GameScreenScrollElementType.MiniOrders) : null;

    Task WaitForVisit(CancellationToken token) => Wait.Until(() => ui.Open<MiniOrdersWindow>() is not null, token);
}

/// <summary>A module of its own, so that games without lessons can leave it out.</summary>
sealed class MiniOrdersLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<MiniOrdersLesson>(TutorialOrder.MiniOrders);
}
