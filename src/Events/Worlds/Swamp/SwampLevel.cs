namespace Events;

/// <summary>The bayou as a level of its own, with its money, crew and quests. No live event leads there yet.</summary>
sealed class SwampLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("Swamp", RewardContext.LevelEventSwampLouisiana,
        new(ManagerContext.LevelEventSwampLouisiana, "Swamp_ManagersSave", ManagerResourceType.SwampLouisianaUpgradeResource,
            ManagerStationType.SwampLouisianaGreenFuel, ManagerStationType.SwampLouisianaAllProfit, ManagerStationType.SwampLouisianaAllSpeed),
        _ => LevelEventBalances.Packaged("swamp_louisiana", Swamp.Plan), typeof(LevelEventGameScreen));

    public string Id => "swamp";
    public int Run => 1;
    public bool IsRunning => true;
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;
    public LevelPlan Plan => Swamp.Plan;
    public LevelEventLoadingFaderConfig Look { get; } = new(new(0x448268, 0x205246), Tones.Green, "swamp", kit => kit.Bayou(), Icon.Drop);

    public void Root(ScopeBuilder services) => services.Instance<IEventLevel>(this);
    public void AddServices(ScopeBuilder services) => services.AddEventLevel(Recipe);
}
