namespace Events;

/// <summary>The playground as a level of its own, with money, quests and managers that stay there.</summary>
sealed class TanksLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("Tanks", RewardContext.LevelEventTanks,
        new(ManagerContext.LevelEventTank, PrefKeys.TanksEventManagerSaveKey, ManagerResourceType.TanksUpgradeResource, ManagerStationType.TanksShortShot,
            ManagerStationType.TanksAllProfit, ManagerStationType.TanksAllSpeed),
        _ => LevelEventBalances.Packaged("tanks", Playground.Plan), typeof(LevelEventGameScreen));

    public string Id => Plan.Id;
    public int Run => 1;

    public bool IsRunning => true;
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;
    public LevelPlan Plan => Playground.Plan;

    public LevelEventLoadingFaderConfig Look { get; } = new(Tones.Green, Tones.Gold, "tanks_playground", kit => kit.Icon(Icon.Duck, 400), Icon.Star);

    public void Root(ScopeBuilder services) => services.Instance<IEventLevel>(this);

    public void AddServices(ScopeBuilder services) => services.AddEventLevel(Recipe);
}
