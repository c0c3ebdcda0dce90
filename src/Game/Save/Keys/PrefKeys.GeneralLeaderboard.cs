namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("GneLbTkn"), GeneralLeaderboardPrefKey] public const string GeneralLeaderboardTokenAmountKey = "GeneralLeaderboardTokenAmountKey";
    [IntPrefKey("GneLbTkCsh"), GeneralLeaderboardPrefKey] public const string GeneralLeaderboardTokenCash = "GeneralLeaderboardTokenCash";
}
