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
