namespace Game;

/// <summary>Hears what the player pays with, and for what.</summary>
public interface ISpendLog
{
    void OnSpend(string type, float amount, float balance, string source, string sourceDetail);

    /// <summary>A currency was taken without a named purpose.</summary>
    void OnUntrackedSpend(string type, float amount);

    void OnGemsPayment(string cause, int price, string itemType, string itemId, double itemAmount, int sale);
}
