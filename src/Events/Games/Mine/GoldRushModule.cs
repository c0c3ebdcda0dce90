namespace Events;

/// <summary>The mine, and the ways into it.</summary>
sealed class GoldRushModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(GoldRush.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<GoldMine>()
        .Single<GoldRush>(typeof(IMiniGame))
        .Single<GoldRushStall>(typeof(ISeller))
        .Single<GoldPassProvider>(typeof(IRewardProvider))
        .Wake(GameplayStep.GoldRushEvent, (GoldRush game) => game.OnAwake());
}
