using System.Globalization;

namespace OldSaves;

/// <summary>Makes a number again of a total income that has outgrown all numbers.</summary>
static class MoneyCorruptionChecker
{
    public static void OnAwake()
    {
        if (double.TryParse(PrefsManager.GetDoubleString(PrefKeys.TotalIncomePref), CultureInfo.InvariantCulture, out var income) && !double.IsFinite(income))
            PrefsManager.SetDouble(PrefKeys.TotalIncomePref, double.IsPositiveInfinity(income) ? float.MaxValue : 0);
    }
}
