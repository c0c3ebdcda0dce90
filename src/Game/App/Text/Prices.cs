using System.Globalization;

namespace Game;

/// <summary>Texts of prices in real money.</summary>
public static class Prices
{
    /// <summary>"4.99 USD".</summary>
    public static string GetPriceString(this decimal price, string currency) => string.Create(CultureInfo.InvariantCulture, $"{price:F2} {currency}");

    /// <summary>What it cost before the discount, ending in the same cents as what it costs now.</summary>
    public static decimal GetUnDiscountPrice(this decimal price, decimal discountPercent)
    {
        var cents = price - decimal.Floor(price);
        return decimal.Round(price * 100 / (100 - discountPercent)) + (cents > .5m ? cents - 1 : cents);
    }
}
