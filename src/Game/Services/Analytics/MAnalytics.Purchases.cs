namespace Game;

public sealed partial class MAnalytics
{
    /// <param name="interaction">What the player did with the offer: "ShopView", "Screen" or "Buy".</param>
    public void OnIAPInteraction(string source, string interaction, StoreProduct product, string offerName, string offerDetails) =>
        Send("offer_interaction",
            ("source", source), ("interaction_type", interaction), ("productId", product.Id), ("offer_name", offerName),
            ("offer_details", offerDetails), ("base_cost", product.Price), ("type", product.Type));

    internal void OnPurchase(Purchase purchase, StoreProduct? product) =>
        Send("purchase",
            ("productId", purchase.ProductId), ("transaction_id", purchase.TransactionId), ("origin", purchase.Origin),
            ("product_type", product?.Type), ("base_cost", product?.Price));
}
