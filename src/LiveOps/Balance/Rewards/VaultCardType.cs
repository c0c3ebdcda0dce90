namespace LiveOps;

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
