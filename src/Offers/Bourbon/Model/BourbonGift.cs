namespace Offers;

/// <summary>A drop from the barrel for nothing, every few hours.</summary>
public sealed class BourbonGift(BourbonLadder ladder, FairClock clock, RewardService rewards)
{
    public const string Source = "bourbon_offer";

    public Reward Reward => new(RewardId.CurrencyBourbon, RewardType.Currency, ladder.Gift, new(Source));
    public TimeSpan UntilNext => clock.GetLeft(BourbonKeys.GiftTaken, TimeSpan.FromHours(ladder.GiftHours));
    public bool IsThere => UntilNext == TimeSpan.Zero;

    /// <param name="from">Where it flies from.</param>
    public Task Take(Node? from)
    {
        if (!IsThere)
            return Task.CompletedTask;
        return PrefsManager.Together(() =>
        {
            clock.Begin(BourbonKeys.GiftTaken);
            var giving = rewards.ApplyReward(Reward, from);
            PrefsManager.ForceSave();
            return giving;
        });
    }
}
