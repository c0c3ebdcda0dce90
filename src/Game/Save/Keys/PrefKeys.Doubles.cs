namespace Game;

public static partial class PrefKeys
{
    [DoublePrefKey("PggCsh")] public const string PiggyBankCash = "PiggyBankCash";
    [DoublePrefKey("TtlInc")] public const string TotalIncomePref = "TotalIncome";
    [DoublePrefKey("CrMnCsh"), ShortenedBy<MoneyCoder>] public const string CoreMoneyCashKey = "CoreMoneyCashPref";
}
