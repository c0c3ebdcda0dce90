namespace Game;

/// <summary>The perks of the VIP tiers. Remote values hold the numbers.</summary>
public enum BigBossPerkKind
{
    /// <summary>What the investor pays, by his plain formula. He also asks a VIP for no commercial.</summary>
    InvestorMultiplier = 100,
    LevelEventSoftInvestorMultiplier = 101,
    LevelEventEvolveInvestorMultiplier = 102,

    /// <summary>What a commercial makes of the income for a while.</summary>
    IncomeMultiplier = 103,
    LevelEventIncomeMultiplier = 104,

    /// <summary>What a commercial makes of the income for an absence.</summary>
    OfflineRewardMultiplier = 105,
    DailyRewardMultiplier = 106,

    /// <summary>What a commercial makes of the money for a star level.</summary>
    LevelUpRewardMultiplier = 107,
    QuestRewardMultiplier = 108,
    ChallengeEventMultiplier = 110,
    ShopFreeGemsMultiplier = 111,
    WorkshopGemsMultiplier = 112,
    WorkshopHammersMultiplier = 113,
    BourbonMultiplier = 114,

    /// <summary>Seconds until the investor comes.</summary>
    InvestorDelay = 115,

    /// <summary>All income, always. Only those have it who were sold it with one of the first tiers.</summary>
    RoadMultiplier = 116,

    /// <summary>Sold with it: what the investor pays and what an absence brings, always.</summary>
    GenerosityMultiplier = 117,

    /// <summary>Further attempts at the gift buttons.</summary>
    WorkshopGemsFreeAttempts = 200,
    WorkshopHammersFreeAttempts = 201,
    BourbonFreeAttempts = 202,

    /// <summary>No commercials before gifts: all of them, or those of one kind.</summary>
    FreeAdPlacements = 300,
    FreeShopChests = 301,
    FreeIncomeBoost = 304,
    FreeLevelEventIncomeBoost = 305,
    FreeWorkshopGems = 309,
    FreeWorkshopHammers = 310,
    FreeBourbon = 311,
}
