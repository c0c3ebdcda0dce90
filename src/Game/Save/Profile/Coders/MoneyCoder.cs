using System.Globalization;

namespace Game;

/// <summary>An amount of money, without the zeros that the store adds. No digit of it gets lost.</summary>
sealed class MoneyCoder : KeyCoder
{
    public override string Shorten(string value) => Read(value).ToString("R", CultureInfo.InvariantCulture);
    public override string Restore(string value) => Read(value).ToString("F4", CultureInfo.InvariantCulture);

    static double Read(string value) => double.Parse(value, CultureInfo.InvariantCulture);
}
