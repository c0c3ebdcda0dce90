using MessagePack;

namespace LiveOps;

/// <summary>What rewards give and prices take.</summary>
public enum ItemType : ushort
{
    None, RealCurrency, Ad, Free,
    Gem = 10,
    NoAds = 15,
    Bourbon = 20, BarbecueCurrency, BurningFestCurrency, ChargingCell, Hammer, Key, MadnessNewChance,
    MadnessShield, MadnessToken, Shovel, SlotMachineToken, TanksManagerCurrency, GoldNuggetReward,
    DrillReward, ConstMoney, InvestorMoney, InvestorMoneyPercent, StarCityManagerCurrency,
    StarCitySlotMachineToken, SwampLouisianaManagerCurrency, SwampLouisianaSlotMachineToken,
    MafiaManagerCurrency, MafiaSlotMachineToken, GemExtractionManagerCurrency,
    GemExtractionSlotMachineToken, GlobalLeaderboardToken, GemPassBonus7, GemPassBonus30, BigBossBonus,
    Fuel, CurrencyAutoparkParts,
    Chest = 100,
    ManagerCard = 110,
    VaultCard = 120,
    Booster = 130,
    Frame = 140,
    Car = 150,
    ManagerCardRandom = 200,
    VaultCardRandom = 210,
    CarRandom = 220,
}

/// <summary>An amount of a currency.</summary>
[MessagePackObject]
public sealed record RewardItem : IRewardItem
{
    [Key(0)] public ItemType Type { get; init; }
    [Key(1)] public int Count { get; init; }

    public override string ToString() => $"{Type}: {Count}";
}

/// <summary>A fixed sum of money, too large for a whole number.</summary>
[MessagePackObject]
public sealed record ConstMoneyRewardItem : IRewardItem
{
    [Key(0)] public double DoubleCount { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.ConstMoney;
    [IgnoreMember] public int Count => throw new NotSupportedException("Use DoubleCount instead");

    public override string ToString() => $"{Type}: {LargeNumberUtility.ToShortFormat(DoubleCount)}";
}

/// <summary>The currencies and the game's ids for them.</summary>
public static class CurrencyMap
{
    public static readonly IReadOnlyDictionary<ItemType, string?> Data = new OrderedDictionary<ItemType, string?>
    {
        [ItemType.Gem] = "Gems",
        [ItemType.Bourbon] = "Bourbon",
        [ItemType.BarbecueCurrency] = "BarbecueCurrency",
        [ItemType.BurningFestCurrency] = "BurningFestCurrency",
        [ItemType.ChargingCell] = "ChargingCell",
        [ItemType.Hammer] = "Hammer",
        [ItemType.Key] = "Key",
        [ItemType.MadnessNewChance] = "MadnessNewChance",
        [ItemType.MadnessShield] = "MadnessShield",
        [ItemType.MadnessToken] = "MadnessToken",
        [ItemType.Shovel] = "Shovel",
        [ItemType.SlotMachineToken] = "SlotMachineToken",
        [ItemType.TanksManagerCurrency] = "TanksManagerCurrency",
        [ItemType.GoldNuggetReward] = "GoldNuggetReward",
        [ItemType.DrillReward] = "DrillReward",
        [ItemType.NoAds] = "NoAds",
        [ItemType.ConstMoney] = "ConstMoney",
        [ItemType.InvestorMoney] = "InvestorMoney",
        [ItemType.InvestorMoneyPercent] = "InvestorMoneyPercent",
        [ItemType.StarCityManagerCurrency] = "StarCityManagerCurrency",
        [ItemType.StarCitySlotMachineToken] = "StarCitySlotMachineToken",
        [ItemType.SwampLouisianaManagerCurrency] = "SwampLouisianaManagerCurrency",
        [ItemType.SwampLouisianaSlotMachineToken] = "SwampLouisianaSlotMachineToken",
        [ItemType.MafiaManagerCurrency] = "MafiaManagerCurrency",
        [ItemType.MafiaSlotMachineToken] = "MafiaSlotMachineToken",
        [ItemType.GemExtractionManagerCurrency] = "GemExtractionManagerCurrency",
        [ItemType.GemExtractionSlotMachineToken] = "GemExtractionSlotMachineToken",
        [ItemType.GlobalLeaderboardToken] = "GlobalLeaderboardToken",
        [ItemType.GemPassBonus7] = "GemPassBonus7",
        [ItemType.GemPassBonus30] = "GemPassBonus30",
        [ItemType.BigBossBonus] = "BigBossBonus",
        [ItemType.Fuel] = "Fuel",
        [ItemType.CurrencyAutoparkParts] = "CurrencyAutoparkParts",
    };
}
