namespace Events;

/// <summary>What outlives the runs of the race beside the campaign. Its tokens don't.</summary>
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
