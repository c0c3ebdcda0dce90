namespace Offers;

/// <summary>Barrels of all sizes, the smallest first, and the drop that comes for nothing. A server may change them.</summary>
/// <param name="Standard">The barrel for players who lack nothing, or more than any barrel holds.</param>
/// <param name="Gift">How much bourbon the free drop holds. There is one every <paramref name="GiftHours"/>.</param>
public sealed record BourbonLadder(int Standard, int Gift, double GiftHours, BourbonStep[] Steps)
{
    public bool IsSound => Standard >= 0 && Standard < Steps.Length && GiftHours > 0
        && Steps.All(step => step.Bourbon > 0 && StoreProduct.All.ContainsKey(step.Product) && StoreProduct.All.ContainsKey(step.SaleProduct));

    /// <summary>The smallest barrel that holds more than the player lacks.</summary>
    public int FindStep(int missing) =>
        missing >= 0 && Array.FindIndex(Steps, step => step.Bourbon > missing) is >= 0 and var fitting ? fitting : Standard;
}

/// <summary>A barrel: at its usual price, at the lower price of a sale, and filled up for players who buy it a second time.</summary>
/// <param name="UpSaleBourbon">0: it isn't filled up a second time.</param>
/// <param name="Usual">How much bourbon the price of the sale buys when there is no sale.</param>
public sealed record BourbonStep(string Product, string SaleProduct, int Bourbon, int UpSaleBourbon, int Usual)
{
    public string ProductIn(ProgressOfferState state) => state == ProgressOfferState.Sale ? SaleProduct : Product;
    public int BourbonIn(ProgressOfferState state) => state == ProgressOfferState.UpSale ? UpSaleBourbon : Bourbon;
}

public enum ProgressOfferState { Base, Sale, UpSale }
