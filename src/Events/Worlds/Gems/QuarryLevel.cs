namespace Events;

/// <summary><see cref="Quarry"/> as a level to play. Its numbers are samples until the event brings its own.</summary>
sealed class QuarryLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("GemExtraction", RewardContext.LevelEventGemExtraction,
        new(ManagerContext.LevelEventGemExtraction, "GemExtraction_ManagersSave", ManagerResourceType.GemExtractionUpgradeResource,
            ManagerStationType.GemExtractionGas, ManagerStationType.GemExtractionAllProfit, ManagerStationType.GemExtractionAllSpeed),
        _ => new(LevelEventBalanceConfig.Read(Numbers, [.. Quarry.Plan.Plots.Select(plot => plot.Business)])), typeof(LevelEventGameScreen));

    const string Numbers = """
        {"_stM":50,"_mxB":100,"_initSt":[10,25,60,100],"_stages":[1,25,50],"_a":10,"_b":0.1,"_addC":[1,20,400],"_unlockPrices":["5","1.5K","60K"],
         "_starMult":[0,10,25,50],"_balP":[{"_s":2,"_m":[1,2,3,3]},{"_s":60,"_m":[1,2,3,3]},{"_s":1400,"_m":[1,2,3,3]}],
         "_durs":[{"_k":56,"_v":5},{"_k":57,"_v":7},{"_k":58,"_v":9}],
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"GemExtractionGas"},{"Type":1,"CostStr":"4","Value":2},{"Type":3,"CostStr":"30","Value":0},
          {"Type":4,"CostStr":"1K","Par0":"GemExtractionStorage"},{"Type":1,"CostStr":"2K","Value":2},{"Type":4,"CostStr":"50K","Par0":"GemExtractionExcavation"}],
         "_lQs":[{"Pref":"quarry_open","Type":31,"Value":1,"Par0":"GemExtractionGas"}],"_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}],
         "_qRews":[{"List":["rare"]}],"_inv":[{"_g":3,"_a":5,"_c":20}],"_stDel":120,"_evCPr":2,"_aut":[{"_st":56,"_lr":1},{"_st":57,"_lr":1},{"_st":58,"_lr":1}],
         "_manPrKeys":[5000,5001,5002,5006,5007],"_manPrValues":[{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2]},{"List":[2]}],
         "_manPric":[{"_k":0,"_v":{"List":[0,5]}},{"_k":1,"_v":{"List":[0,5]}},{"_k":2,"_v":{"List":[0,5]}}],
         "_manDupl":[{"_k":0,"_v":{"List":[0,1]}},{"_k":1,"_v":{"List":[0,1]}},{"_k":2,"_v":{"List":[0,1]}}]}
        """;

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
