using MessagePack;

namespace LiveOps;

/// <summary>Copies of one vault card.</summary>
[MessagePackObject]
public sealed record VaultCardRewardItem : IRewardItem
{
    [Key(0)] public VaultCardType CardType { get; init; }
    [Key(1)] public int Count { get; init; }

    [IgnoreMember] public ItemType Type => ItemType.VaultCard;

    /// <summary>The game's own id for it; null for a kind that it lacks.</summary>
    [IgnoreMember] public string? ExternalCardType => VaultCardMap.Data.GetValueOrDefault(CardType);

    public override string ToString() => $"{Type}-{CardType}: {Count}";
}

/// <summary>The cards of the Vault.</summary>
public enum VaultCardType
{
    None, AdCoefficient, DoubleIncome, AdDuration, InvestorOffer, StartMoney, OfflineIncomeDuration,
    OfflineIncomeCoefficient, StationRewardMultiplier, QuestRewardMultiplier, InstantProcessing, AutoPush,
    InvestorAdsReward, WorkerSpeed, ExpeditionTime, BadRoadSpeed, AllStationsInstant, InvestorPower,
    Epic0, Epic1, Epic2, HighwayKingsCrown, BanditsTreasure, FoundersKey, FreedomBoots, MirroredShades,
    Legendary0, TimeTravelersWatch, GhostRidersJacket, MonumentValleyPostcard, PhoenixFeather,
    CelestialMap, ChariotOfTheGods, AtlasGlobe, SpaceInvaders, FlashTrap,
}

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
