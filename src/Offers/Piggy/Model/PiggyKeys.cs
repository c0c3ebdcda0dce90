namespace Offers;

/// <summary>Where the piggy bank is saved, beside what the live-ops client keeps of it.</summary>
static class PiggyKeys
{
    [IntPrefKey("PggMgr")] public const string PiggyBankMigration = "piggy_bank_migration";
    [IntPrefKey("PggOffl")] public const string PiggyOfflineCacheKey = "PiggyOfflineCacheKey";
    [IntPrefKey("LstBPgg")] public const string LastBoughtPiggyLevel = "LastBoughtPiggyLevel";
    [StringPrefKey("PggPrgr")] public const string PiggyBankProgress = "piggy_bank_progress";
    [StringPrefKey("PggAnlt")] public const string PiggyBankAnalytics = "piggy_bank_analytics";
    [StringPrefKey("PggEndT")] public const string PiggyEndTimeKey = "PiggyEndTimeKey";
}
