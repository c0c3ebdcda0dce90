namespace LiveOps;

/// <summary>How far the player has climbed in the offer of an event. It follows the offer.</summary>
public sealed record BbqStateDetail(OfferState OfferState)
{
    public Offer Offer => OfferState.Offer;
    public int Level => OfferState.Level;

    /// <summary>Collected since the last step.</summary>
    public int Currency => OfferState.Amount;

    public bool HasCooldown => OfferState.HasLevelCooldown;
    public TimeSpan CooldownTimeRemaining => HasCooldown ? OfferState.LevelCooldownEnd - OfferState.Time.UtcNow : TimeSpan.Zero;
}
