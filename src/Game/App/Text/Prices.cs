using System.Globalization;

namespace Game;

/// <summary>Texts of prices in real money.</summary>
public static class Prices
{
    /// <summary>For little room: "4.99", "5", "199₽".</summary>
    public static string GetAlternativePriceString(this decimal price, string currency) =>
        price.ToString(price == decimal.Floor(price) ? "F0" : "F2", CultureInfo.InvariantCulture) + (currency == "RUB" ? "₽" : "");

    /// <summary>Whole dollars in a form that keeps its width: "$999", "$1.00K", "$12.3K", "$2M".</summary>
    public static string ConvertPrice(this int dollars) => dollars switch
    {
        < 1000 => $"${dollars}",
        < 10_000 => $"${dollars / 1000}.{dollars % 1000 / 10:00}K",
        < 100_000 => $"${dollars / 1000}.{dollars % 1000 / 100}K",
        < 1_000_000 => $"${dollars / 1000}K",
        _ => $"${dollars / 1_000_000}M",
    };

    /// <summary>What it cost before the discount, ending in the same cents as what it costs now.</summary>
    public static decimal GetUnDiscountPrice(this decimal price, decimal discountPercent)
    {
        var cents = price - decimal.Floor(price);
        return decimal.Round(price * 100 / (100 - discountPercent)) + (cents > .5m ? cents - 1 : cents);
    }
}
