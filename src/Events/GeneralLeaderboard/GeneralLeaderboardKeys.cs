namespace Events;

/// <summary>What is kept when a new run of the race begins. Its trophies aren't.</summary>
static class GeneralLeaderboardKeys
{
    [IntPrefKey("GenLBeVKy")] public const string GeneralLeaderboardEventNumKey = "GeneralLeaderboardEventNumKey";
    [IntPrefKey("GenLbPssNum")] public const string GeneralLeaderboardPassNumber = "GeneralLeaderboardPassNumber";
    [IntPrefKey("GLBALSI")] public const string GeneralLeaderboardAnnounceLastShownIndex = "GeneralLeaderboardAnnounceLastShownIndex";
    [IntPrefKey("GenLBEvntStrt")] public const string GeneralLeaderboardFirstEventTutorialEnded = "GeneralLeaderboardFirstEventTutorialEnded";
    [IntPrefKey("GenLBOrdr")] public const string LastPaidOrder = "GeneralLeaderboardLastPaidOrder";
    [StringPrefKey("LopsRwrGL")] public const string LiveOpsLeaderboardRewardData_GL = "LiveOpsLeaderboardRewardData_GL";
    [StringPrefKey("GenLbChsts")] public const string GeneralLeaderboardPackedChests = "GeneralLeaderboardPackedChests";
}
