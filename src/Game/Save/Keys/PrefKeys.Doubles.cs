namespace Game;

public static partial class PrefKeys
{
    [DoublePrefKey("PggCsh")] public const string PiggyBankCash = "PiggyBankCash";
    [DoublePrefKey("TtlInc")] public const string TotalIncomePref = "TotalIncome";

    /// <summary>The part of the total income that the player's own cars have added.</summary>
    [DoublePrefKey("AprkInc")] public const string AutoparkTotalIncome = "AutoparkTotalIncome";
    [DoublePrefKey("CrMnCsh"), ShortenedBy<MoneyCoder>] public const string CoreMoneyCashKey = "CoreMoneyCashPref";
}
