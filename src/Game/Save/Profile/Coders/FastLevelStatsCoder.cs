using System.Globalization;

namespace Game;

/// <summary>The level's money as a bare number. It is read in every form that <see cref="MoneyCoder"/> can read.</summary>
sealed class FastLevelStatsCoder : KeyCoder
{
    public override string Shorten(string value) =>
        Records.FromText<FastChangingLevelStatsJson>(value).Money.ToString("R", CultureInfo.InvariantCulture);

    public override string Restore(string value) =>
        Records.ToText(new FastChangingLevelStatsJson { Money = DoubleConverter.PrettyStringToDouble(value) });
}
