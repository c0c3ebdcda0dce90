namespace Game;

/// <summary>Knows what is in some of the store's products.</summary>
public interface IProductContents
{
    /// <summary>
    /// Writes the goods into the player's save. They reach the disk together with the note that they were handed over, so
    /// nothing may be left for later but to show them. False when the product belongs to somebody else.
    /// </summary>
    bool TryHandOver(Purchase purchase);
}
