namespace Offers;

/// <summary>Gems for nothing, every few hours.</summary>
public sealed class FreeGems(FairClock time, RewardService rewards, IEnumerable<IPerks> perks)
{
    public Reward Reward =>
        new(RewardId.CurrencyGem, RewardType.Currency, (int)MathF.Round(Gifts.FreeGems * Multiplier), RewardSource.Shop);

    /// <summary>Time until there are gems again; zero when they can be taken.</summary>
    public TimeSpan UntilNext => time.GetLeft(ShopKeys.FreeGemsTaken, Gifts.FreeGemsTime);

    public bool IsAvailable => UntilNext == TimeSpan.Zero;

    float Multiplier => perks.Only()?.Find(BigBossPerkKind.ShopFreeGemsMultiplier) ?? 1;

    /// <param name="from">Where they fly from.</param>
    public void Take(Node from)
    {
        if (!IsAvailable)
            return;
        PrefsManager.Together(() =>
        {
            time.Begin(ShopKeys.FreeGemsTaken);
            rewards.ApplyReward(Reward, from).Detach();
            PrefsManager.ForceSave();
        });
    }
}
