namespace Offers;

/// <summary>Income that is doubled for good, on top of all boosters, and also while those are paused.</summary>
public sealed class PermanentIncome(IEnumerable<IRewardLog> logs) : IIncomeBoost, IRewardProvider
{
    public bool IsOwned => PrefsManager.GetBool(BoosterKeys.PermanentlyDoubled);

    public float Multiplier => IsOwned ? 2 : 1;

    public bool Gives(Reward reward) => reward.ID == RewardId.MoneyBoosterPermanentX2;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        PrefsManager.SetBool(BoosterKeys.PermanentlyDoubled, true);
        logs.Note(reward, sourceType, "booster", 1, $"{OfferMultiplierType.x2_permanent}", 1);
    }
}
