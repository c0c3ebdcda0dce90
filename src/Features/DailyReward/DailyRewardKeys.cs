namespace Features;

/// <summary>How far the player has come with his daily rewards.</summary>
static class DailyRewardKeys
{
    [IntPrefKey("DRewDays")] public const string DailyRewardDays = "DailyRewardDays";
    [IntPrefKey("DlRewGrntd")] public const string DailyRewardGranted = "DailyRewardGranted";
    [IntPrefKey("TtrDRewMec2")] public const string DailyRewardMechanicTutorialEndedV2 = "DailyRewardMechanicTutorialEndedV2";
    [StringPrefKey("DlLstLgn")] public const string DailyLastLoginKey = "LastLoginDate";
}
