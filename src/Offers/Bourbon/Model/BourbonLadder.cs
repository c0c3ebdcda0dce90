namespace Offers;

/// <summary>Barrels of all sizes, the smallest first, and the drop that comes for nothing. A server may change them.</summary>
/// <param name="Standard">The step for whoever lacks nothing, or more than any barrel holds.</param>
/// <param name="Gift">Of bourbon, every so many hours.</param>
public sealed record BourbonLadder(int Standard, int Gift, double GiftHours, BourbonStep[] Steps)
{
    public bool IsSound => Standard >= 0 && Standard < Steps.Length && GiftHours > 0
        && Steps.All(step => step.Bourbon > 0 && StoreProduct.All.ContainsKey(step.Product) && StoreProduct.All.ContainsKey(step.SaleProduct));

    /// <summary>The smallest barrel that holds more than the player lacks.</summary>
    public int FindStep(int missing) =>
        missing >= 0 && Array.FindIndex(Steps, step => step.Bourbon > missing) is >= 0 and var fitting ? fitting : Standard;
}

/// <summary>One barrel at its price, at the lower price of a sale, and filled up for whoever buys it a second time.</summary>
/// <param name="Usual">What the price of the sale buys otherwise.</param>
public sealed record BourbonStep(string Product, string SaleProduct, int Bourbon, int UpSaleBourbon, int Usual)
{
    public string ProductIn(ProgressOfferState state) => state == ProgressOfferState.Sale ? SaleProduct : Product;
    public int BourbonIn(ProgressOfferState state) => state == ProgressOfferState.UpSale ? UpSaleBourbon : Bourbon;
}

public enum ProgressOfferState { Base, Sale, UpSale }
