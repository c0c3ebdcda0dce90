namespace Events;

/// <summary>Halloween and Thanksgiving on the highway.</summary>
sealed class SeasonsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<ShownSeason>();

    public void Core(ScopeBuilder services) => services
        .Single<SeasonService>()
        .Single<SeasonalDecor>()
        .Lazy<SeasonsDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.SeasonService, (SeasonService seasons) => seasons.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (SeasonalDecor decor) => decor.OnAwake());
}

/// <summary>Shows the decorations of any season.</summary>
sealed class SeasonsDebugPage(SeasonService seasons) : IDebugPage
{
    public string Name => "Seasons";

    public IEnumerable<DebugCommand> More => from season in Enum.GetValues<SeasonType>() select DebugCommand.Of($"{season}", () => seasons.Begin(season), "Until the backend's next one.");
}
