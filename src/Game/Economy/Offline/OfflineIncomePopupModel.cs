namespace Game;

/// <summary>What the player is offered for his absence.</summary>
/// <param name="OfflineSeconds">The whole absence, of which no more than the longest time is paid.</param>
public sealed record OfflineIncomePopupModel(SafeDouble Money, float OfflineSeconds, float MaxTimeSeconds)
{
    public float PaidSeconds => Math.Min(OfflineSeconds, MaxTimeSeconds);
}
