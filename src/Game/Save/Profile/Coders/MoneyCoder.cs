using System.Globalization;

namespace Game;

/// <summary>An amount of money with all its digits, but without the zeros that the store adds. It also reads amounts that are written for players.</summary>
sealed class MoneyCoder : KeyCoder
{
    public override string Shorten(string value) => DoubleConverter.PrettyStringToDouble(value).ToString("R", CultureInfo.InvariantCulture);
    public override string Restore(string value) => DoubleConverter.PrettyStringToDouble(value).ToString("F4", CultureInfo.InvariantCulture);
}
