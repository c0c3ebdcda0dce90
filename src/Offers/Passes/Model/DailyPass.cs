using R3;

namespace Offers;

/// <summary>
/// Something that is paid for once and then pays every day, for as many days as it has. Days on which the player stays away aren't lost: they
/// only come later.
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

    /// <summary>Days that the pass still pays. None: it can be bought.</summary>
    public ReadOnlyReactiveProperty<int> DaysLeft => _daysLeft;

    public bool IsRunning => _daysLeft.Value > 0;

    /// <summary>The player hasn't taken today's share yet.</summary>
    public bool CanClaim => IsRunning && _clock.IsNewDaySince(_plan.ClaimedKey);

    public Deal Deal => new(_plan.ProductId, "pass");

    internal bool IsFor(Reward reward) => reward.ID == _plan.Id;

    /// <param name="from">From where it flies.</param>
    public Task Claim(RewardService rewards, Node from) => CanClaim ? Pay(rewards, from) : Task.CompletedTask;

    /// <summary>Begins it, and pays today's share if that comes with the purchase. Of a restored pass, the player has had it long ago.</summary>
    internal Task Begin(Reward reward, RewardService rewards, Node? from)
    {
        Extend(reward);
        return StoreProduct.All[_plan.ProductId].PaysAtOnce && !reward.TryGetArg(StoreProduct.DaysLeft, out _) ? Pay(rewards, from) : Task.CompletedTask;
    }

    /// <param name="reward">From a purchase, or from one that is restored. A restored pass only gets the days that it still had.</param>
    void Extend(Reward reward) =>
        Set(reward.TryGetArg(StoreProduct.DaysLeft, out var left) ? Math.Max(left, _daysLeft.Value) : _daysLeft.Value + Days);

    Task Pay(RewardService rewards, Node? from)
    {
        var giving = PrefsManager.Together(() =>
        {
            _clock.Begin(_plan.ClaimedKey);
            Set(_daysLeft.Value - 1);
            return rewards.ApplyRewardsSimultaneously(Daily, _ => from);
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
