namespace LiveOps;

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
