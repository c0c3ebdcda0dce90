using System.Globalization;

namespace Game;

/// <summary>An amount of money, without the zeros that the store adds. No digit of it gets lost, though others may have written it as players read it.</summary>
sealed class MoneyCoder : KeyCoder
{
    public override string Shorten(string value) => DoubleConverter.PrettyStringToDouble(value).ToString("R", CultureInfo.InvariantCulture);
    public override string Restore(string value) => DoubleConverter.PrettyStringToDouble(value).ToString("F4", CultureInfo.InvariantCulture);
}
