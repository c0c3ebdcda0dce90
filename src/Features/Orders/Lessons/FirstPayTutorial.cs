using R3;

namespace Features;

/// <summary>The first order is done. Rusty had forgotten that it was for somebody.</summary>
sealed class FirstPayTutorial(BaseTutorialService tutorials, OrdersActivator activator, OrdersProgress orders, CellarGuide cellar)
    : QueuedTutorial(tutorials, OrdersKeys.OrdersTutorialEndEnded, Urgency.Lesson)
{
    bool _wasBrewedBefore;

    /// <summary>If the order was done when the player came, he hears of it before he is busy with something else.</summary>
    protected override int Breath => _wasBrewedBefore ? 0 : 15;

    /// <summary>From the album, he couldn't go back to the still.</summary>
    protected override bool IsPageIdle => !cellar.Screen.ShowsRecipes;

    bool IsReady => orders.Current is { State: OrderState.Completed };
    bool IsThere => cellar.Screen.IsOpened.CurrentValue;

    public override void Subscribe()
    {
        if (!activator.IsActive)
            return;
        _wasBrewedBefore = IsReady;
        if (!orders.IsUnpaid)
            End();
        else
            orders.Changed.Prepend(Unit.Default).Where(_ => IsReady).Take(1).Subscribe(_ => Begin().Detach()).AddTo(Disposable);
    }

    protected override async Task Play(CancellationToken token)
    {
        if (IsReady)
        {
            var guide = Run.Guide(typeof(OrdersScreen));
            if (!IsThere)
                await cellar.LeadDown(guide, "hint_orders_ready");
            await cellar.Talk(token, "rusty_paid");
            await guide.Lead(() => cellar.Screen.Craft.StartButton.Node, () => !IsReady, reason: () => cellar.Screen.Craft.Pay);
            Report(TutorialKey.OrdersRewardCollected);
        }
        End();
    }

    /// <summary>A player who stands before the still is told there, unless he leaves that very moment.</summary>
    async Task Begin()
    {
        if (IsThere)
            await PlayOn(cellar.Screen);
        if (IsNotEnded)
            CreateEvent();
    }
}
