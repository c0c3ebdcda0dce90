namespace Game;

/// <summary>A feature that sells for real money. The goods are handed over without its help, wherever the player is.</summary>
public interface ISeller
{
    /// <summary>As in <see cref="Deal.Seller"/>. It is saved.</summary>
    string Name { get; }

    /// <summary>
    /// The goods are the player's. What this writes into the save reaches the disk together with them, so that a piggy bank is
    /// never paid out and still full. False while the seller can't take note; he is asked again until he can.
    /// </summary>
    bool OnSold(Purchase purchase);
}
