using Engine;

namespace Game;

/// <summary>What managers cost and bring. Levels count from 0, one less than the card shows.</summary>
public sealed partial class GameBalanceConfig : IManagerLevelCurve
{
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

    public float GetManagerProfitMultiplier(int level, ManagerCardConfig config) => At(
        _newLegendaryManagerCardProfits.Count > 0 && ManagersConfig.NewLegendaryManagers.Contains(config.ID)
            ? _newLegendaryManagerCardProfits
            : Profits[config.Rarity], level);

    public float GetStationBoostMultiplier(int level) => At(_managerStationBoostMultipliers, level);

    /// <summary>Gems for a duplicate that the player lacks.</summary>
    public float GetMissingCardCoefficient(ManagerRarity rarity) => MissingCards[rarity];

    /// <summary>Gems for a bottle of bourbon that the player lacks.</summary>
    public float MissingBourbonCoefficient => _missingBourbonCoefficient;

    void CheckManagers(BalanceReport report)
    {
        foreach (var rarity in Enum.GetValues<ManagerRarity>())
            if (!Has(_managerCardUpgradePrice, rarity) || !Has(_managerCardUpgradeDuplicates, rarity) || !Has(_managerCardProfits, rarity)
                || _missingManagerCardCoefficient.Count(pair => pair.Key == rarity) != 1)
                report.AddError($"{rarity} managers lack a number, or have it twice");
        if (_managerStationBoostMultipliers.Count == 0)
            report.AddError("managers have no station boost");
    }

    static bool Has<T>(List<Pair<ManagerRarity, List<T>>> lists, ManagerRarity rarity) => lists.FindAll(pair => pair.Key == rarity) is [{ Value.Count: > 0 }];
}
