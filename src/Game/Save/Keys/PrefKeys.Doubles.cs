namespace Game;

public static partial class PrefKeys
{
    [DoublePrefKey("PggCsh")] public const string PiggyBankCash = "PiggyBankCash";
    [DoublePrefKey("TtlInc")] public const string TotalIncomePref = "TotalIncome";

    /// <summary>What the player's own cars have added to it.</summary>
    [DoublePrefKey("AprkInc")] public const string AutoparkTotalIncome = "AutoparkTotalIncome";
    [DoublePrefKey("CrMnCsh"), ShortenedBy<MoneyCoder>] public const string CoreMoneyCashKey = "CoreMoneyCashPref";
}
