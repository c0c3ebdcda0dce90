namespace Events;

/// <summary>The visitors: their pass, and the ways to it.</summary>
sealed class UfoModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Instance(UfoPass.Definition)
        .Single<UfoQuests>()
        .Single<UfoPass>(typeof(IMiniGame))
        .Single<UfoTickets>(typeof(IRewardProvider))
        .Single<UfoPhotos>(typeof(IRewardProvider))
        .Single<UfoButton>(typeof(ISideButton))
        .Single<UfoInvitation>(typeof(IEventInvitation))
        .Wake(GameplayStep.BeforeCalendar, (UfoPass pass) => pass.OnAwake())
        .Wake(GameplayStep.BeforeCalendar, (Scope level) => level.Get<UfoQuests>().OnAwake(level.Get<UfoPass>()));
}
