namespace Game;

/// <summary>What managers cost and bring. Levels count from 0, one less than the card shows.</summary>
public sealed partial class GameBalanceConfig : IManagerLevelCurve
{
    /// <summary>Used where the document has no such list.</summary>
    public static readonly IReadOnlyList<float>
        DefaultStationBoostMultipliers = [.. Enumerable.Range(2, 20).Select(factor => (float)factor)],
        DefaultNewLegendaryManagersProfits =
            [10, 50, 250, 800, 2000, 5000, 12000, 25000, 60000, 150000, 225000, 337500, 506250, 759375, 1139063, 1708594, 2562891, 3844336, 4805420, 6006775];

    readonly List<Pair<ManagerRarity, List<int>>> _managerCardUpgradePrice = [];
    readonly List<Pair<ManagerRarity, List<int>>> _managerCardUpgradeDuplicates = [];
    readonly List<Pair<ManagerRarity, List<float>>> _managerCardProfits = [];
    readonly List<float> _newLegendaryManagerCardProfits = [];
    readonly List<float> _managerStationBoostMultipliers = [];
    readonly List<Pair<ManagerRarity, float>> _missingManagerCardCoefficient = [];
    readonly float _missingBourbonCoefficient = 0;

    [field: NotSaved] Dictionary<ManagerRarity, List<int>> UpgradePrices => field ??= _managerCardUpgradePrice.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, List<int>> UpgradeDuplicates => field ??= _managerCardUpgradeDuplicates.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, List<float>> Profits => field ??= _managerCardProfits.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, float> MissingCards => field ??= _missingManagerCardCoefficient.ToMap();

    public int GetCurrencyToManagerUpgrade(int targetLevel, ManagerRarity rarity) => At(UpgradePrices[rarity], targetLevel);
    public int GetCardsToManagerUpgrade(int targetLevel, ManagerRarity rarity) => At(UpgradeDuplicates[rarity], targetLevel);

    public float GetMissingCardCoefficient(ManagerRarity rarity) => MissingCards[rarity];

    public float GetManagerProfitMultiplier(int level, ManagerCardConfig config) => At(
        ManagersConfig.NewLegendaryManagers.Contains(config.ID)
            ? Or(_newLegendaryManagerCardProfits, DefaultNewLegendaryManagersProfits)
            : Profits[config.Rarity],
        level);

    public float GetStationBoostMultiplier(int level) => At(Or(_managerStationBoostMultipliers, DefaultStationBoostMultipliers), level);

    /// <summary>Gems for a bottle of bourbon that the player lacks.</summary>
    public float MissingBourbonCoefficient => _missingBourbonCoefficient;

    void CheckManagers(BalanceReport report)
    {
        foreach (var rarity in ManagersConfig.AllCards.Select(card => card.Rarity).Distinct())
            report.Require(
                Has(_managerCardUpgradePrice, rarity) && Has(_managerCardUpgradeDuplicates, rarity) && Has(_managerCardProfits, rarity)
                    && _missingManagerCardCoefficient.Count(pair => pair.Key == rarity) == 1,
                $"{rarity} managers lack a number, or have it twice");
        report.Require(!_managerCardUpgradePrice.HasDoubles() && !_managerCardUpgradeDuplicates.HasDoubles() && !_managerCardProfits.HasDoubles()
            && !_missingManagerCardCoefficient.HasDoubles(), "a rarity that no manager has is there twice");
    }

    static IReadOnlyList<float> Or(List<float> own, IReadOnlyList<float> usual) => own.Count > 0 ? own : usual;

    static bool Has<T>(List<Pair<ManagerRarity, List<T>>> lists, ManagerRarity rarity) => lists.FindAll(pair => pair.Key == rarity) is [{ Value.Count: > 0 }];
}
