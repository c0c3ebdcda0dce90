using System.Globalization;

namespace Game;

/// <summary>Something that the store sells. What is in it is the business of its <see cref="IProductContents"/>.</summary>
/// <param name="Name">The key of its name.</param>
/// <param name="Cents">Its price in US cents.</param>
/// <param name="IsLasting">Bought once, and given back after a new installation.</param>
public sealed record StoreProduct(string Id, string Name, int Cents, bool IsLasting = false)
{
    public string Price => string.Create(CultureInfo.InvariantCulture, $"${Cents / 100m:F2}");
}
