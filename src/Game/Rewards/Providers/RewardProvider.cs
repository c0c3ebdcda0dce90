using System.Numerics;

namespace Game;

/// <summary>Gives what is counted.</summary>
public abstract class RewardProvider<T>(IEnumerable<IRewardLog> logs) : IRewardProvider where T : struct, INumber<T>
{
    public abstract IReadOnlyList<RewardType> Types { get; }

    /// <summary>What was given and still flies to the screen. It is saved, and the player's as soon as the level wakes again.</summary>
    private protected abstract T Cash { get; set; }

    private protected abstract IRewardBalanceProvider<T> Balance { get; }

    /// <summary>Analytics' word for it. Without one, it hears nothing.</summary>
    private protected virtual string AnalyticsName => "";

    /// <summary>While false, nothing is given.</summary>
    private protected virtual bool IsAvailable => true;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        if (!IsAvailable)
            return;
        var amount = GetAmount(reward, multiplier);
        Add(amount);
        Report(reward, amount, sourceType);
    }

    public virtual RewardContext GetRewardContext(Reward reward) => RewardContext.Everywhere;

    public virtual void FlushCache() => Flush();

    private protected abstract T GetAmount(Reward reward, float multiplier);

    private protected virtual void Add(T amount) => Balance.Add(amount);

    private protected void Flush()
    {
        if (IsAvailable && Cash != T.Zero)
            PrefsManager.Together(() =>
            {
                var amount = Cash;
                Cash = T.Zero;
                Add(amount);
            });
    }

    void Report(Reward reward, T amount, string? sourceType)
    {
        if (AnalyticsName.Length == 0)
            return;
        var source = reward.Source.Value;
        foreach (var log in logs)
            log.OnReward(source, sourceType ?? source, AnalyticsName, int.CreateSaturating(amount), AnalyticsName, float.CreateSaturating(Balance.CurrentAmount));
    }
}
