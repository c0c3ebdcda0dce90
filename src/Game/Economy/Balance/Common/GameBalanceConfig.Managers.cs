using Engine;

namespace Game;

/// <summary>What managers cost and bring. Levels count from 0, one less than the card shows.</summary>
public sealed partial class GameBalanceConfig
{
    readonly List<Pair<ManagerRarity, List<int>>> _managerCardUpgradePrice = [];
    readonly List<Pair<ManagerRarity, List<int>>> _managerCardUpgradeDuplicates = [];
    readonly List<Pair<ManagerRarity, List<float>>> _managerCardProfits = [];
    readonly List<float> _managerStationBoostMultipliers = [];
    readonly List<Pair<ManagerRarity, float>> _missingManagerCardCoefficient = [];
    readonly float _missingBourbonCoefficient = 0;

    [field: NotSaved] Dictionary<ManagerRarity, List<int>> UpgradePrices => field ??= _managerCardUpgradePrice.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, List<int>> UpgradeDuplicates => field ??= _managerCardUpgradeDuplicates.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, List<float>> Profits => field ??= _managerCardProfits.ToMap();
    [field: NotSaved] Dictionary<ManagerRarity, float> MissingCards => field ??= _missingManagerCardCoefficient.ToMap();

    /// <summary>Bourbon that brings a card to a level.</summary>
    public int GetCurrencyToManagerUpgrade(int targetLevel, ManagerRarity rarity) => At(UpgradePrices[rarity], targetLevel);

    /// <summary>Duplicates that bring a card to a level.</summary>
    public int GetCardsToManagerUpgrade(int targetLevel, ManagerRarity rarity) => At(UpgradeDuplicates[rarity], targetLevel);

    /// <summary>What a manager multiplies the income of his station by.</summary>
    public float GetManagerProfitMultiplier(int level, ManagerRarity rarity) => At(Profits[rarity], level);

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
