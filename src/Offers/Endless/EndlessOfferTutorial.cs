using R3;

namespace Offers;

/// <summary>The first time that the endless road is there, the player is led to its first exit, which costs nothing.</summary>
sealed class EndlessOfferTutorial(BaseTutorialService tutorials, EndlessOffer offer, ClocksService clocks, MUI ui)
    : QueuedTutorial(tutorials, EndlessKeys.LessonEnded, Urgency.Lesson)
{
    protected override bool IsNews => true;

    public override void Subscribe() => Disposable.Add(clocks.Seconds.Where(_ => offer.IsOnSale).Take(1).Subscribe(_ =>
    {
        // A player who has taken a step already knows the way.
        if (offer.Step > 0)
        {
            End();
            return;
        }
        offer.AwaitsLesson = true;
        CreateEvent();
    }));

    protected override async Task Play(CancellationToken token)
    {
        offer.AwaitsLesson = false;
        // It has ended while the lesson waited. The next one will still be new to the player.
        if (!offer.IsOnSale)
            return;
        var (guide, road) = (Run.Guide(typeof(EndlessOfferWindow)), ui.GetWindow<EndlessOfferWindow>());
        await guide.LeadAside(GameScreenScrollElementType.EndlessOffer, () => road.IsOpened.CurrentValue, "hint_endless");
        // A server's road may begin with a toll. Nobody is led to pay.
        if (offer.GetDeal(0) is null)
            await guide.Lead(() => road.NextButton, () => offer.Step > 0, "hint_endless_free", () => road.NextSign);
        End();
    }
}

/// <summary>The lesson is a module apart from the offer, for games without lessons.</summary>
sealed class EndlessLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<EndlessOfferTutorial>(TutorialOrder.EndlessOffer);
}
