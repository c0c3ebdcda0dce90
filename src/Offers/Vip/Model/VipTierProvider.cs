namespace Offers;

/// <summary>Makes the player a VIP when he buys a tier, or has one restored.</summary>
sealed class VipTierProvider(BigBossController vip) : IRewardProvider, IRewardVisualSource
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressBigBossBonus;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => vip.ApplyBonus(reward.GetIntAmount());

    public RewardLook? GetLook(Reward reward)
    {
        if (!Gives(reward))
            return null;
        var tier = Math.Clamp(reward.GetIntAmount(), 1, 3);
        return new(VipIcons.Limousine, $"product_vip_{tier}") { Rarity = RarityLook.Legendary, Single = $"vip_tier_{tier}", IsUncounted = true };
    }
}
