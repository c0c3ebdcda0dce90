namespace Events;

/// <summary><see cref="Harbor"/> as a level to play.</summary>
sealed class HarborLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("Mafia", RewardContext.LevelEventMafia,
        new(ManagerContext.LevelEventMafia, "Mafia_ManagersSave", ManagerResourceType.MafiaUpgradeResource, ManagerStationType.MafiaLastBourbon,
            ManagerStationType.MafiaAllProfit, ManagerStationType.MafiaAllSpeed),
        _ => LevelEventBalances.Packaged("mafia", Harbor.Plan, hasReels: true), typeof(LevelEventGameScreen));

    public string Id => Plan.Id;
    public int Run => 1;
    public bool IsRunning => true;
    public IEnumerable<(string Name, PrefKeyType Type)> Keys => Recipe.Keys;
    public LevelPlan Plan => Harbor.Plan;
    public LevelEventLoadingFaderConfig Look { get; } = new(Tones.Navy, Tones.Red, "event_harbor", kit => kit.Car(HarborCustomers.Cars.Pairs[1].Kind.Model, 2, 700), Icon.Star);

    public void Root(ScopeBuilder services) => services.Instance<IEventLevel>(this);
    public void AddServices(ScopeBuilder services) => services.AddEventLevel(Recipe);
}
