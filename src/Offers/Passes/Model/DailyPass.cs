using R3;

namespace Offers;

/// <summary>
/// Paid for once, it pays on many days: once a day, and all at once. A day on which the player stays away isn't lost; it only comes
/// later.
/// </summary>
public sealed class DailyPass
{
    readonly PassPlan _plan;
    readonly FairClock _clock;
    readonly MIAPManager _store;
    readonly ReactiveProperty<int> _daysLeft;

    internal DailyPass(PassPlan plan, IReadOnlyList<Reward> daily, FairClock clock, MIAPManager store)
    {
        (_plan, Daily, _clock, _store) = (plan, daily, clock, store);
        _daysLeft = new(PrefsManager.GetInt(plan.DaysKey));
    }

    /// <summary>What each day brings.</summary>
    public IReadOnlyList<Reward> Daily { get; }

    public int Days => _plan.Days;

    /// <summary>How it is shown among other goods.</summary>
    internal RewardLook Look => _plan.Look with { Single = "pass_days".Localized(Days), IsUncounted = true };

    /// <summary>None: it can be bought.</summary>
    public ReadOnlyReactiveProperty<int> DaysLeft => _daysLeft;

    public bool IsRunning => _daysLeft.Value > 0;

    /// <summary>Today's share waits for the player.</summary>
    public bool CanClaim => IsRunning && _clock.IsNewDaySince(_plan.ClaimedKey);

    public Deal Deal => new(_plan.ProductId, "pass");

    internal bool IsFor(Reward reward) => reward.ID == _plan.Id;

    /// <param name="reward">Of a purchase, or of one that is given back. That one never makes more of it than there was.</param>
    internal void Extend(Reward reward) =>
        Set(reward.TryGetArg(StoreProduct.DaysLeft, out var left) ? Math.Max(left, _daysLeft.Value) : _daysLeft.Value + Days);

    /// <param name="from">From where it flies.</param>
    public Task Claim(RewardService rewards, Node from)
    {
        var giving = Task.CompletedTask;
        if (!CanClaim)
            return giving;
        PrefsManager.Together(() =>
        {
            _clock.Begin(_plan.ClaimedKey);
            Set(_daysLeft.Value - 1);
            giving = rewards.ApplyRewardsSimultaneously(Daily, _ => from);
        });
        _store.UseDay(_plan.ProductId);
        return giving;
    }

    void Set(int daysLeft)
    {
        PrefsManager.SetInt(_plan.DaysKey, daysLeft);
        _daysLeft.Value = daysLeft;
    }
}

/// <param name="Id">The reward with which it begins.</param>
sealed record PassPlan(RewardId Id, string ProductId, int Days, string DaysKey, string ClaimedKey, RewardLook Look);
