namespace Events;

/// <summary><see cref="StarCity"/> as a level to play.</summary>
sealed class StarCityLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("StarCity", RewardContext.LevelEventStarCity,
        new(ManagerContext.LevelEventStarCity, "StarCity_ManagersSave", ManagerResourceType.StarCityUpgradeResource,
            ManagerStationType.StarCityHallOfBureacracy, ManagerStationType.StarCityAllProfit, ManagerStationType.StarCityAllSpeed),
        _ => LevelEventBalances.Packaged("star_city", StarCity.Plan, hasReels: true), typeof(LevelEventGameScreen));

    public string Id => "star_city";
    public int Run => 1;
    public bool IsRunning => true;
    public LevelPlan Plan => StarCity.Plan;
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;

    public LevelEventLoadingFaderConfig Look { get; } =
        new(Tones.Navy, Tones.Gold, "star_city", kit => kit.Icon(Icon.Telescope, 400), Icon.Star);

    public void Root(ScopeBuilder services) => services.Instance<IEventLevel>(this);

    public void AddServices(ScopeBuilder services) => services.AddEventLevel(Recipe);
}
