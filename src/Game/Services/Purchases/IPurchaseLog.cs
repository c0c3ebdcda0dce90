namespace Game;

/// <summary>Hears of money spent, while the goods are handed over: what it writes into the save reaches the disk with them.</summary>
public interface IPurchaseLog
{
    void OnPurchase(Purchase purchase, StoreProduct product);
}
