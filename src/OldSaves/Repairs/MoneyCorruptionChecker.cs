using System.Globalization;

namespace OldSaves;

/// <summary>Replaces a total income that has grown beyond all numbers by the largest one.</summary>
static class MoneyCorruptionChecker
{
    public static void OnAwake()
    {
        if (double.TryParse(PrefsManager.GetDoubleString(PrefKeys.TotalIncomePref), CultureInfo.InvariantCulture, out var income) && !double.IsFinite(income))
            PrefsManager.SetDouble(PrefKeys.TotalIncomePref, double.IsPositiveInfinity(income) ? float.MaxValue : 0);
    }
}
