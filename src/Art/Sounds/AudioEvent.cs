namespace Art;

/// <summary>What can be heard while playing.</summary>
public enum AudioEvent
{
    InvestorShow = 0, InvestorHide = 1, BuildingUpgradeClick = 2, BuildingStarUpgrade = 3, NewBuildingClick = 4, ClickUI = 5,
    BuildingSkinVipClick = 6, BoxClick = 7, WorkerSpeedUp = 8, LevelUpgradePurchase = 9, GetMoney = 11, GetGem = 12, NewBuildingInstalled = 13,
    GemPanel = 14, BuildingSkinApplied = 15, ChestAppeared = 17, ChestLoot = 18, ChallengeEventCompleted = 19,

    LootBoxShowNextLoot = 39, IAPurchase = 40, IceCreamNewLevel = 41, VictorReactionLose = 42, VictorReactionWin = 43,
    StarCitySlotMachineSpinStart = 44, StarCitySlotMachineDrumEnd1 = 45, StarCitySlotMachineDrumEnd2 = 46, StarCitySlotMachineDrumEnd3 = 47,
    StarCitySlotMachineRewardGive = 48,

    CardMadnessWinStreakUp = 50, CardMadnessWinStreakDown = 51, CellDestruction = 52, StrongCellCorruption = 53, BonusModeReward = 54,
    VictorParachute = 55, ParachuteVanished = 56, DiggingDetailFound = 57, BoardGameWheelSpin = 58, BoardGameWheelTick = 59,
    BoardGameCarHop = 60, BoardGamePointsFly = 61, BoardGameCheckpointComplete = 62, BoardGameMultiplier = 63, BoardGameWaystall = 64,
    BoardGameBigReward = 65, BoardGameSegmentComplete = 66, BoardGameGrandPrize = 67, BoardGameNotEnoughFuel = 68, BoardGameRoadCarMove = 69,
}
