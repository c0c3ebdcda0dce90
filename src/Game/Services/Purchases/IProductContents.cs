namespace Game;

/// <summary>Knows what is in products whose contents change, such as that of a piggy bank.</summary>
public interface IProductContents
{
    /// <summary>Null when the product belongs to somebody else.</summary>
    IReadOnlyList<Reward>? GetRewards(string productId);

    /// <summary>
    /// The rewards are being handed over. What this writes into the player's save reaches the disk together with them, so that
    /// a piggy bank is never paid out and still full.
    /// </summary>
    void OnSold(Purchase purchase) { }
}
