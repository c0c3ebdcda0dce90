using System.Globalization;

namespace LiveOps;

/// <summary>Large sums for the log: "1.23K", "4.00aa". The screen has a format of its own.</summary>
public static class LargeNumberUtility
{
    public static string ToShortFormat(double score)
    {
        // Rounded as it is shown: 999.999 is a thousand.
        var digits = score.ToString("F2", CultureInfo.InvariantCulture).Split('.')[0].Length;
        var power = Math.Clamp((digits - 1) / 3, 0, 55);
        return string.Create(CultureInfo.InvariantCulture, $"{score / Math.Pow(10, power * 3):F2}{Suffix(power)}");
    }

    static string Suffix(int power) => power switch
    {
        0 => "",
        < 5 => "KMBT"[power - 1].ToString(),
        _ => $"{(char)('a' + (power - 5) / 26)}{(char)('a' + (power - 5) % 26)}",
    };
}
