namespace Events;

/// <summary>The visitors: their pass, the ways to it, and their trips to the campaign's road.</summary>
sealed class UfoModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Instance(UfoPass.Definition)
        .Single<UfoQuests>()
        .Single<UfoPass>(typeof(IMiniGame), typeof(ICalendarListener))
        .Single<UfoTickets>(typeof(IRewardProvider))
        .Single<UfoPhotos>(typeof(IRewardProvider))
        .Single<UfoButton>(typeof(ISideButton))
        .Single<UfoInvitation>(typeof(IEventInvitation))
        .Single<UfoVisit>(typeof(TimedOperation))
        .Single<UfoVisitButton>(typeof(ISideButton))
        .Wake(GameplayStep.BeforeCalendar, (Scope level) => level.Get<UfoQuests>().OnAwake(level.Get<UfoPass>()));
}
