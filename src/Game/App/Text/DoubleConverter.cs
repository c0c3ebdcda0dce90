using System.Globalization;
using static System.Globalization.CultureInfo;

namespace Game;

/// <summary>
/// Amounts as players read them: three digits, cut off and not rounded, and a suffix for every thousandfold. Saves and
/// profiles keep amounts in this form too, so its characters never change.
/// </summary>
public static class DoubleConverter
{
    /// <summary>After the trillion, from aa to bz.</summary>
    static readonly string[] Suffixes =
    [
        "", "K", "M", "B", "T",
        .. from first in "ab" from second in "abcdefghijklmnopqrstuvwxyz" select $"{first}{second}",
    ];

    /// <param name="showSmallAmounts">Amounts below 1 have hundredths, 0 too; otherwise all of them read 0.</param>
    /// <param name="showSmallWhenHundred">Amounts below 100 have decimals.</param>
    /// <param name="floor">Amounts below 100 lose their decimals instead of going to the nearest whole number.</param>
    /// <param name="round">The last digit is rounded.</param>
    /// <param name="keepsZeros">Amounts from 1000 on have three digits even if the last ones are 0.</param>
    public static string ToPrettyString(this double value, bool showSmallAmounts = true, bool showSmallWhenHundred = false,
        bool floor = false, bool round = false, bool keepsZeros = false)
    {
        var amount = GetRightRounded(value, showSmallWhenHundred, floor, round);
        return amount switch
        {
            < 1 => showSmallAmounts ? "0." + Math.Floor(amount * 100).ToString("00", InvariantCulture) : "0",
            < 100 => showSmallAmounts ? Small(amount) : Whole(Math.Floor(amount)),
            < 999.5 => Whole(Math.Truncate(amount + .5)),
            _ => Large(amount, keepsZeros),
        };
    }

    /// <inheritdoc cref="ToPrettyString(double, bool, bool, bool, bool, bool)"/>
    public static string ToPrettyString(this SafeDouble value, bool showSmallAmounts = true, bool showSmallWhenHundred = false,
        bool floor = false, bool round = false, bool keepsZeros = false) =>
        value.GetValue().ToPrettyString(showSmallAmounts, showSmallWhenHundred, floor, round, keepsZeros);

    /// <summary>Money as prices and incomes show it: "$1.25M".</summary>
    public static string InDollars(this SafeDouble money) => "$" + money.ToPrettyString();

    /// <summary>The amount that a value's text stands for, so that exactly what is shown is charged.</summary>
    /// <inheritdoc cref="ToPrettyString(double, bool, bool, bool, bool, bool)"/>
    public static double GetRightRounded(double value, bool showSmallWhenHundred = false, bool floor = false, bool round = false)
    {
        if (value < 100 && !showSmallWhenHundred)
            value = floor ? Math.Floor(value) : Math.Round(value);
        if (value < 1)
            return Truncate(value, -2);
        var power = -3;
        for (var above = 1d; value >= above && above < double.PositiveInfinity; above *= 1000)
            power += 3;
        var last = power - 2;
        for (var digits = value / Math.Pow(10, power); digits >= 10 && digits < double.PositiveInfinity; digits /= 10)
            last++;
        return Truncate(value, last, round);
    }

    public static SafeDouble GetRightRounded(SafeDouble value, bool showSmallWhenHundred = false, bool floor = false, bool round = false) =>
        new(GetRightRounded(value.GetValue(), showSmallWhenHundred, floor, round));

    /// <summary>Whether there is an amount in a text at all, as 0 is.</summary>
    public static bool IsAmount(string text) => text.Any(char.IsAsciiDigit);

    /// <summary>Reads an amount back. What has no number in it is 0.</summary>
    public static double PrettyStringToDouble(string? text)
    {
        text ??= "";
        var end = text.AsSpan().LastIndexOfAny("0123456789.,") + 1;
        if (end == 0)
            return 0;
        var suffix = Array.FindIndex(Suffixes, suffix => suffix.Equals(text[end..], StringComparison.OrdinalIgnoreCase));
        return double.Parse(text.AsSpan(0, end), NumberStyles.Float | NumberStyles.AllowThousands, InvariantCulture) * Math.Pow(10, 3 * Math.Max(suffix, 0));
    }

    static string Small(double amount)
    {
        var whole = Math.Floor(amount);
        var decimals = whole < 10
            ? Math.Floor((amount - whole) * 100).ToString("00", InvariantCulture)
            : Whole(Math.Floor((amount - whole) * 10));
        return WithoutZeros($"{Whole(whole)}.{decimals}");
    }

    static string Large(double amount, bool keepsZeros)
    {
        var suffix = 1;
        for (var rest = amount; ; suffix++, rest = Math.Round(rest / 1000))
        {
            // Beyond all suffixes the text must still read back as the same amount.
            if (suffix >= Suffixes.Length)
                return amount.ToString("0.##e0", InvariantCulture);
            if (rest > 999_999.5)
                continue;
            var digits = Whole(Math.Truncate(rest + .5))[..^1];
            var number = $"{digits[..^2]}.{digits[^2..]}";
            return (keepsZeros ? number[..4].TrimEnd('.') : WithoutZeros(number)) + Suffixes[suffix];
        }
    }

    static string WithoutZeros(string number) => number.TrimEnd('0').TrimEnd('.');

    static string Whole(double number) => number.ToString("0", InvariantCulture);

    static double Truncate(double value, int digit, bool round = false)
    {
        var step = Math.Pow(10, digit);
        var steps = value / step;
        return step * Math.Truncate(round ? Math.Round(steps, MidpointRounding.AwayFromZero) : steps);
    }
}
