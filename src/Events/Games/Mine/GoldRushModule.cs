namespace Events;

/// <summary>The mine, and the ways into it.</summary>
sealed class GoldRushModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(GoldRushGame.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<GoldMine>()
        .Single<GoldRushGame>(typeof(IMiniGame))
        .Single<GoldRushStall>(typeof(ISeller))
        .Single<GoldPassProvider>(typeof(IRewardProvider))
        .Single<GoldRushButton>(typeof(ISideButton))
        .Single<GoldRushInvitation>(typeof(IEventInvitation))
        .Single<GoldRushReminders>()
        .Wake(GameplayStep.GoldRushEvent, (Scope level) =>
        {
            level.Get<GoldRushGame>().OnAwake();
            level.Get<GoldRushReminders>().OnAwake();
        });
}
