namespace Offers;

static class VipKeys
{
    [IntPrefKey("BBBonusTier")] public const string BigBossBonusTier = "big_boss_bonus_tier";

    /// <summary>The tier that the player had when tiers still raised all income. Missing until he buys one after that.</summary>
    [IntPrefKey("VipFrstTr")] public const string FirstTier = "VipFirstTier";

    /// <summary>The letter of the VIP manager has been written.</summary>
    [IntPrefKey("VipMngUnl")] public const string VipManagerUnlocked = "VipManagerUnlocked";

    /// <summary>The minibar has opened by itself.</summary>
    [IntPrefKey("VpOffShwn")] public const string PackShown = "VipOfferShown";

    [IntPrefKey("VipPkSld")] public const string PackSold = "VipPackSold";

    [IntPrefKey("XIncCdUsd")] public const string IncomeTimesUsed = "XIncomeCooldownUsedAds";
    [StringPrefKey("XIncCdTkn")] public const string IncomeTaken = "XIncomeCooldownClaimTime";
    [StringPrefKey("XIncCdRfl")] public const string IncomeRefilled = "XIncomeCooldownRestoreTime";
}
