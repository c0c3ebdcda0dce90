namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, GeneralLeaderboardPrefKey] public const string GeneralLeaderboardTokenAmountKey = "GeneralLeaderboardTokenAmountKey";
    [IntPrefKey, GeneralLeaderboardPrefKey] public const string GeneralLeaderboardTokenCash = "GeneralLeaderboardTokenCash";

    [StringPrefKey, GeneralLeaderboardPrefKey] public const string LiveOpsLeaderboardRewardData_GL = "LiveOpsLeaderboardRewardData_GL";
}
