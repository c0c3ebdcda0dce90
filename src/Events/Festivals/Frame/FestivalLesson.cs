using R3;

namespace Events;

/// <summary>
/// Shows what a festival's coins are good for, from the ladder to the exchange. Begins when a star has brought the first, or when the player then
/// opens the page by himself.
/// </summary>
sealed class FestivalLesson(BaseTutorialService tutorials, IEnumerable<IFestival> festivals, MUI ui) : QueuedTutorial(tutorials, FestivalKeys.LessonEnded, Urgency.EventLesson)
{
    protected override bool IsNews => true;

    /// <summary>Null if the festival ends during the lesson.</summary>
    FestivalPage? Page => ui.Open<FestivalPage>();
    ExchangeWindow? Shop => ui.Open<ExchangeWindow>();
    bool IsOver => Page is null;

    public override void Subscribe()
    {
        foreach (var festival in festivals)
            Disposable.Add(festival.Event.State.CombineLatest(festival.Coins.Balance, (state, coins) => state == CalendarEventState.Active && coins > 0 && !festival.IsLocked)
                .DistinctUntilChanged().Where(isPaid => isPaid && IsNotEnded).Subscribe(_ => CreateEvent()));
        PlayOn<FestivalPage>(ui);
    }

    protected override async Task Play(CancellationToken token)
    {
        if (festivals.Where(festival => festival.Event.State.CurrentValue == CalendarEventState.Active).MaxBy(festival => festival.Coins.HasBalance) is not { } next)
            return;
        var guide = Run.Guide(typeof(BarbecuePage), typeof(BurningFestPage), typeof(ExchangeWindow));
        if (!await guide.LeadTo<FestivalPage>(next.Event, ui, next.Plan.Place, "festival_lesson_coins"))
            return;
        // With two festivals on, he may have opened the other one by himself.
        var festival = festivals.First(festival => festival.Plan == Page!.Plan);
        // The player has found the page: even if the lesson breaks off now, it doesn't come again.
        End();
        await guide.Lead(() => Page?.FeedButton.Node, () => festival.Track.Reached > 0 || !festival.Coins.HasBalance || IsOver, "festival_lesson_feed");
        // One reward is enough: who has climbed by himself before can take more than a page of them.
        await guide.Lead(() => Page?.ReadyButton, () => HasNothingFree() || festival.Track.Places.Any(place => festival.Track[place] == TrackPlaceState.Taken) || IsOver, "festival_lesson_claim");
        // The rules don't cover the reward on its way.
        await Wait.Until(() => IsOver || festival.IsIdle, token);
        await guide.Settle();
        if (!IsOver)
            festival.Plan.Explain(ui);
        await guide.Lead(() => Page?.ShopTab.Node, () => Shop is not null || festival.Exchange.IsAway || IsOver, "festival_lesson_shop");
        await guide.Lead(() => Shop?.Present?.Node, () => festival.Exchange.Present is null || IsOver);
        if (Shop is { } shop)
            await guide.LetStay(shop, shop.Words);

        // A server may sell the first steps, give them for a commercial, or make them dear. Nobody is led to pay.
        bool HasNothingFree() => !festival.Track.Ready.Take(1).Any(place => festival.Steps[place.Step].IsFree);
    }
}

/// <summary>Apart from the festivals themselves, since some games run without lessons.</summary>
sealed class FestivalLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<FestivalLesson>(TutorialOrder.Festival);
}
