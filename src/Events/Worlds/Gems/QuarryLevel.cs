namespace Events;

/// <summary><see cref="Quarry"/> as a level to play.</summary>
sealed class QuarryLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("GemExtraction", RewardContext.LevelEventGemExtraction,
        new(ManagerContext.LevelEventGemExtraction, "GemExtraction_ManagersSave", ManagerResourceType.GemExtractionUpgradeResource,
            ManagerStationType.GemExtractionGas, ManagerStationType.GemExtractionAllProfit, ManagerStationType.GemExtractionAllSpeed),
        _ => LevelEventBalances.Packaged("gem_extraction", Quarry.Plan), typeof(LevelEventGameScreen));

    public string Id => "gem_quarry";
    public int Run => 1;
    public bool IsRunning => true;
    public LevelPlan Plan => Quarry.Plan;
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;

    public LevelEventLoadingFaderConfig Look { get; } = new(new(0xB98AFF, 0x6E42D8), new(0xFF8AD0, 0xE0408E), "gem_quarry",
        kit => kit.Car(QuarryTraffic.Trucks.Pairs[1].Kind.Model, 2, 700), Icon.Gem);

    public void Root(ScopeBuilder services) => services.Instance<IEventLevel>(this);

    public void AddServices(ScopeBuilder services) => services.AddEventLevel(Recipe);
}
