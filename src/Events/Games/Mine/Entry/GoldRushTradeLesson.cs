namespace Events;

/// <summary>Once the player has opened his second block, he is shown where nuggets buy goods, and the present there.</summary>
sealed class GoldRushTradeLesson(BaseTutorialService tutorials, GoldRushGame game, MUI ui)
    : QueuedTutorial(tutorials, GoldRushKeys.TradeLessonEnded, Urgency.EventLesson)
{
    protected override bool IsPageIdle => game is { IsIdle: true, IsTradeOpen: true, Exchange.IsAway: false };

    ExchangeWindow? Shop => ui.Open<ExchangeWindow>();

    public override void Subscribe()
    {
        // Whoever has taken the present knows the way.
        if (game.Exchange is { IsAway: false, Present: null })
            End();
        else
            PlayOn<MineScreen>(ui);
    }

    protected override async Task Play(CancellationToken token)
    {
        End();
        var guide = Run.Guide(typeof(MineScreen), typeof(ExchangeWindow));
        await guide.Lead(() => ui.Open<MineScreen>()?.TradeButton.Node, () => IsOver || Shop is not null, "gold_rush_lesson_5");
        await guide.Lead(() => Shop?.Present?.Node, () => IsOver || game.Exchange.Present is null);
        if (Shop is { } shop)
            await guide.LetStay(shop, shop.Words);
    }

    /// <summary>The event has ended during the lesson.</summary>
    bool IsOver => ui.Open<MineScreen>() is null;
}
