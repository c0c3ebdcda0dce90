namespace Events;

/// <summary><see cref="StarCity"/> as a level to play. Its numbers are samples until the event brings its own.</summary>
sealed class StarCityLevel : IGameModule, IEventLevel
{
    static readonly EventLevelRecipe Recipe = new("StarCity", RewardContext.LevelEventStarCity,
        new(ManagerContext.LevelEventStarCity, "StarCity_ManagersSave", ManagerResourceType.StarCityUpgradeResource,
            ManagerStationType.StarCityHallOfBureacracy, ManagerStationType.StarCityAllProfit, ManagerStationType.StarCityAllSpeed),
        _ => new(LevelEventBalanceConfig.Read(Numbers, [.. StarCity.Plan.Plots.Select(plot => plot.Business)])), typeof(LevelEventGameScreen));

    const string Numbers = """
        {"_stM":50,"_mxB":100,"_initSt":[10,25,60,100],"_stages":[1,25,50],"_a":10,"_b":0.1,"_addC":[1,8,40,160,700,3000],
         "_unlockPrices":["5","400","3K","20K","120K","700K"],"_starMult":[0,10,25,50],
         "_balP":[{"_s":2,"_m":[1,2,3,3]},{"_s":20,"_m":[1,2,3,3]},{"_s":110,"_m":[1,2,3,3]},{"_s":500,"_m":[1,2,3,3]},{"_s":2200,"_m":[1,2,3,3]},
          {"_s":9000,"_m":[1,2,3,3]}],
         "_durs":[{"_k":36,"_v":5},{"_k":34,"_v":6},{"_k":31,"_v":4},{"_k":35,"_v":5},{"_k":33,"_v":7},{"_k":32,"_v":6}],
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"StarCityHallOfBureacracy"},{"Type":1,"CostStr":"4","Value":2},
          {"Type":4,"CostStr":"300","Par0":"StarCityHotel"},{"Type":1,"CostStr":"500","Value":2},{"Type":4,"CostStr":"2K","Par0":"StarCityWC"},
          {"Type":4,"CostStr":"15K","Par0":"StarCityGarden"},{"Type":1,"CostStr":"20K","Value":2},{"Type":4,"CostStr":"90K","Par0":"StarCityOpera"},
          {"Type":4,"CostStr":"500K","Par0":"StarCitySauna"},{"Type":1,"CostStr":"600K","Value":2}],
         "_lQs":[{"Pref":"star_city_open","Type":31,"Value":1,"Par0":"StarCityHallOfBureacracy"}],
         "_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}],"_qRews":[{"List":["rare"]}],"_inv":[{"_g":3,"_a":5,"_c":20}],"_stDel":120,
         "_evCPr":2,"_aut":[{"_st":36,"_lr":1},{"_st":34,"_lr":1},{"_st":31,"_lr":1},{"_st":35,"_lr":1},{"_st":33,"_lr":1},{"_st":32,"_lr":1}],
         "_manPrKeys":[2000,2001,2002,2003,2004,2005,2006,2007],
         "_manPrValues":[{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2]},{"List":[2]}],
         "_manPric":[{"_k":0,"_v":{"List":[0,5]}}],"_manDupl":[{"_k":0,"_v":{"List":[0,1]}}]}
        """;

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
