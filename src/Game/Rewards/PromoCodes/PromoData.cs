namespace Game;

/// <summary>A word that is worth gems, once.</summary>
/// <param name="Promo">Compared letter by letter; capitals count.</param>
public sealed record PromoData(string Promo, int Amount)
{
    /// <summary>No code takes gems away.</summary>
    public int Amount { get; } = Math.Max(1, Amount);
}

/// <summary>Knows a family of codes, and which of them the player has used.</summary>
public interface IPromoCodeController
{
    PromoData? GetPromo(string code);
    bool IsUsed(PromoData promo);
    void Use(PromoData promo);
}
