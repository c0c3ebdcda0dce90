namespace Game;

public static partial class PrefKeys
{
    [DoublePrefKey] public const string PiggyBankCash = "PiggyBankCash";
    [DoublePrefKey] public const string TotalIncomePref = "TotalIncome";
    [DoublePrefKey] public const string CoreMoneyCashKey = "CoreMoneyCashPref";
    [DoublePrefKey] public const string AutoparkTotalIncome = "AutoparkTotalIncome";
}
