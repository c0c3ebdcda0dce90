namespace Offers;

/// <summary>Makes a VIP of whoever has bought a tier, or has it given back.</summary>
sealed class VipTierProvider(BigBossController vip) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressBigBossBonus;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => vip.ApplyBonus(reward.GetIntAmount());
}
