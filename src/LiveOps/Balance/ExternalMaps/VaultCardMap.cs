namespace LiveOps;

/// <summary>The vault cards and the game's name keys of them.</summary>
public static class VaultCardMap
{
    public static readonly IReadOnlyDictionary<VaultCardType, string?> Data = new OrderedDictionary<VaultCardType, string?>
    {
        [VaultCardType.None] = null,
        [VaultCardType.AdCoefficient] = "AdCoefficientBuff_Name",
        [VaultCardType.DoubleIncome] = "DoubleIncomeBuff_Name",
        [VaultCardType.AdDuration] = "AdDurationBuff_Name",
        [VaultCardType.InvestorOffer] = "InvestorOfferBuff_Name",
        [VaultCardType.StartMoney] = "StartMoneyBuff_Name",
        [VaultCardType.OfflineIncomeDuration] = "OfflineIncomeDurationBuff_Name",
        [VaultCardType.OfflineIncomeCoefficient] = "OfflineIncomeCoefficientBuff_Name",
        [VaultCardType.StationRewardMultiplier] = "StationRewardMultiplierBuff_Name",
        [VaultCardType.QuestRewardMultiplier] = "QuestRewardMultiplierBuff_Name",
        [VaultCardType.InstantProcessing] = "InstantProcessingBuff_Name",
        [VaultCardType.AutoPush] = "AutoPushBuff_Name",
        [VaultCardType.InvestorAdsReward] = "InvestorAdsRewardBuff_Name",
        [VaultCardType.WorkerSpeed] = "WorkerSpeedBuff_Name",
        [VaultCardType.ExpeditionTime] = "ExpeditionTimeBuff_Name",
        [VaultCardType.BadRoadSpeed] = "BadRoadSpeedBuff_Name",
        [VaultCardType.AllStationsInstant] = "AllStationsInstantBuff_Name",
        [VaultCardType.InvestorPower] = "InvestorPowerBuff_Name",
        [VaultCardType.Epic0] = "Epic_0_Name",
        [VaultCardType.Epic1] = "Epic_1_Name",
        [VaultCardType.Epic2] = "Epic_2_Name",
        [VaultCardType.HighwayKingsCrown] = "HighwayKingsCrown_Name",
        [VaultCardType.BanditsTreasure] = "BanditsTreasure_Name",
        [VaultCardType.FoundersKey] = "FoundersKey_Name",
        [VaultCardType.FreedomBoots] = "FreedomBoots_Name",
        [VaultCardType.MirroredShades] = "MirroredShades_Name",
        [VaultCardType.Legendary0] = "Legendary_0_Name",
        [VaultCardType.TimeTravelersWatch] = "TimeTravelersWatch_Name",
        [VaultCardType.GhostRidersJacket] = "GhostRidersJacket_Name",
        [VaultCardType.MonumentValleyPostcard] = "MonumentValleyPostcard_Name",
        [VaultCardType.PhoenixFeather] = "PhoenixFeather_Name",
        [VaultCardType.CelestialMap] = "CelestialMap_Name",
        [VaultCardType.ChariotOfTheGods] = "ChariotoftheGods_Name",
        [VaultCardType.AtlasGlobe] = "AtlassGlobe_Name",
        [VaultCardType.SpaceInvaders] = "SpaceInvadersVaultCard_Name",
        [VaultCardType.FlashTrap] = "FlashTrapVaultCard_Name",
    };
}
