namespace Offers;

/// <summary>
/// Makes the player a VIP when he buys a tier, or has one restored. If a payment comes so late that he has as much or more by then, he gets gems for it.
/// </summary>
sealed class VipTierProvider(BigBossController vip) : IRewardProvider, IRewardVisualSource, IRewardInterceptor
{
    public Reward? Replace(Reward reward) =>
        !Gives(reward) || reward.GetIntAmount() > vip.PurchasedTier.CurrentValue || reward.TryGetArg(StoreProduct.DaysLeft, out _) ? reward
            : reward.TurnedInto(RewardId.CurrencyGem, RewardType.Currency, StoreProduct.All[$"vip_{TierOf(reward)}"].Gems);

    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressBigBossBonus;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => vip.ApplyBonus(reward.GetIntAmount());

    public RewardLook? GetLook(Reward reward)
    {
        if (!Gives(reward))
            return null;
        var tier = TierOf(reward);
        return new(VipIcons.Limousine, $"product_vip_{tier}") { Rarity = RarityLook.Legendary, Single = $"vip_tier_{tier}", IsUncounted = true };
    }

    static int TierOf(Reward reward) => Math.Clamp(reward.GetIntAmount(), 1, 3);
}
