namespace Offers;

/// <summary>
/// Makes the player a VIP when he buys a tier, or has one restored. If a payment comes so late that he has as much or more by then, he gets the gems
/// that the shop sells at the tier's price.
/// </summary>
sealed class VipTierProvider(BigBossController vip, MRemoteConfig remote) : IRewardProvider, IRewardVisualSource, IRewardInterceptor
{
    public Reward? Replace(Reward reward)
    {
        if (!Gives(reward) || reward.GetIntAmount() > vip.PurchasedTier.CurrentValue || reward.TryGetArg(StoreProduct.DaysLeft, out _))
            return reward;
        var gems = remote.GetRecord<int[]>("vip_tier_gems", gems => gems.Length > 0);
        return reward.TurnedInto(RewardId.CurrencyGem, RewardType.Currency, gems[Math.Clamp(reward.GetIntAmount(), 1, gems.Length) - 1]);
    }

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
