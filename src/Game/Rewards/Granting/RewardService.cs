using R3;

namespace Game;

/// <summary>
/// Gives the player rewards, whatever they are. From the moment they are asked for, they are on record in exactly one place:
/// as a promise, as on their way, or in what the player owns.
/// </summary>
public sealed class RewardService : IDisposable
{
    static readonly Logger Log = Logger.For<RewardService>();

    readonly RewardProviderService _providers;
    readonly RewardContextService _contexts;
    readonly MoneyRewardProvider _money;
    readonly IEnumerable<IRewardInterceptor> _interceptors;
    readonly Subject<Reward> _applied = new();

    public RewardService(
        RewardProviderService providers, RewardContextService contexts, MoneyRewardProvider money, IEnumerable<IRewardInterceptor> interceptors) =>
        (_providers, _contexts, _money, _interceptors) = (providers, contexts, money, interceptors);

    /// <summary>The player has got a reward. Fires after its show.</summary>
    public Observable<Reward> Applied => _applied;

    /// <summary>Promised before the game was closed, and given when this level began. Nobody has seen them yet.</summary>
    public IReadOnlyList<Reward> GivenAtStart { get; internal set; } = [];

    /// <summary>For flows that show rewards and give them later.</summary>
    public RewardCache Cache { get; } = new();

    /// <summary>What was on its way when the level ended has arrived.</summary>
    public void OnAwake()
    {
        foreach (var provider in _providers.AllProviders)
            provider.FlushCache();
    }

    /// <summary>Events are awake: now all that was promised can be given.</summary>
    public void OnPostAwake()
    {
        foreach (var provider in _providers.AllProviders)
            provider.PostFlushCache();
        List<Reward> given = [];
        using (_applied.Subscribe(given.Add))
            Cache.Replay(reward => GiveKept(() => ApplyRewardImmediate(reward), reward));
        GivenAtStart = given;
        _contexts.RewardCanBeApplied += ApplyKept;
        _contexts.GiveWaiting();
    }

    /// <summary>Gives the reward and shows it: coins fly to their counter, a chest opens. The task ends with the show.</summary>
    /// <param name="startPoint">Where icons fly from. Without one the reward is simply there.</param>
    /// <param name="sourceType">The quest, the offer or whatever it was in particular that gave the reward.</param>
    public Task ApplyReward(Reward reward, Node? startPoint = null, float multiplier = 1, string? sourceType = null,
        RewardAnimationSpeed speed = RewardAnimationSpeed.Default) =>
        Record(() => Apply(reward, startPoint, multiplier, sourceType, speed));

    /// <summary>Gives the reward without a show.</summary>
    public void ApplyRewardImmediate(Reward reward, float multiplier = 1, string? sourceType = null) => PrefsManager.Together(() =>
    {
        if (Check(reward, multiplier, sourceType) is not { } checkedReward)
            return;
        _providers.GetProvider(checkedReward)!.ApplyImmediate(checkedReward, multiplier, sourceType);
        _applied.OnNext(checkedReward);
        PrefsManager.ForceSave();
    });

    /// <summary>From here on they are the player's, even if the game ends before they are shown and given.</summary>
    public void Promise(IReadOnlyList<Reward> rewards) => PrefsManager.Together(() =>
    {
        foreach (var reward in rewards)
            Cache.Add(reward);
        PrefsManager.ForceSave();
    });

    /// <summary>
    /// Gives several rewards: those that only fly do it together, the others take the screen one by one.
    /// </summary>
    /// <param name="getStartPoint">Where the icons of the reward with this index fly from.</param>
    /// <param name="addToCache">Promises all of them first. Not for those that were promised before.</param>
    /// <param name="waitSimultaneously">Waits until those that fly have landed.</param>
    /// <param name="simultaneousFirst">Those that fly come before those that take the screen.</param>
    public async Task ApplyRewardsSimultaneously(IReadOnlyList<Reward> rewards, Func<int, Node?> getStartPoint, bool addToCache = true,
        bool waitSimultaneously = true, float multiplier = 1, string? sourceType = null,
        RewardAnimationSpeed speed = RewardAnimationSpeed.Default, bool simultaneousFirst = true)
    {
        if (addToCache)
            Promise(rewards);
        if (simultaneousFirst)
            await ApplyTogether();
        for (var i = 0; i < rewards.Count; i++)
            if (!rewards[i].CanBeAppliedSimultaneously)
                await ApplyAndUncache(i);
        if (!simultaneousFirst)
            await ApplyTogether();

        async Task ApplyTogether()
        {
            var flights = Enumerable.Range(0, rewards.Count).Where(i => rewards[i].CanBeAppliedSimultaneously).Select(ApplyAndUncache).ToArray();
            if (waitSimultaneously)
                await Task.WhenAll(flights);
            else
                foreach (var flight in flights)
                    flight.Detach();
        }

        Task ApplyAndUncache(int index) => Record(() =>
        {
            var granting = Apply(rewards[index], getStartPoint(index), multiplier, sourceType, speed);
            // What fails stays promised, for the next start to try again.
            if (!granting.IsFaulted)
                Cache.Remove(rewards[index]);
            return granting;
        });
    }

    /// <summary>No feature can give it at the moment, so none should offer it.</summary>
    public bool IsRewardBlocked(Reward reward) => _providers.GetProvider(reward) is null;

    /// <summary>The player can have it only where it is of use, later.</summary>
    public bool IsForLater(Reward reward) => Replace(reward) is { } replaced && _contexts.IsElsewhere(replaced);

    /// <summary>What the player really gets for these rewards. Ask for it before showing them, so that he sees the same.</summary>
    public Reward[] ReplaceAll(IEnumerable<Reward> rewards) => [.. rewards.Select(Replace).OfType<Reward>()];

    /// <summary>What the player really gets for this reward; null when that is nothing.</summary>
    public Reward? Replace(Reward reward)
    {
        Reward? replaced = reward;
        foreach (var interceptor in _interceptors)
            if (replaced is not null)
                replaced = interceptor.Replace(replaced);
        return replaced;
    }

    /// <summary>The level is done: its money goes with it, also what still flies.</summary>
    public void ClearMoneyRewardProvider() => _money.Lock();

    public void Dispose()
    {
        _contexts.RewardCanBeApplied -= ApplyKept;
        foreach (var provider in _providers.AllProviders)
            provider.Clear();
    }

    async Task Apply(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        if (Check(reward, multiplier, sourceType) is not { } checkedReward)
            return;
        await _providers.GetProvider(checkedReward)!.ApplyReward(checkedReward, startPoint, multiplier, sourceType, speed);
        _applied.OnNext(checkedReward);
    }

    void ApplyKept(Reward reward, float multiplier, string? sourceType) => GiveKept(() =>
    {
        _providers.GetProvider(reward)!.ApplyKept(reward, multiplier, sourceType);
        _applied.OnNext(reward);
    }, reward);

    /// <summary>A reward that can't be given must not keep the level from beginning, this time and every time.</summary>
    static void GiveKept(Action give, Reward reward)
    {
        try
        {
            give();
        }
        catch (Exception error)
        {
            Log.Error(error, $"Cached reward {reward.ID} failed to apply and is dropped");
        }
    }

    /// <summary>The reward to give now, or null: it is nothing that can be given, or it is kept for another place.</summary>
    Reward? Check(Reward reward, float multiplier, string? sourceType)
    {
        if (reward.ID == RewardId.None)
        {
            Log.Error($"Unresolved reward, type {reward.Type}, source {reward.Source}, sourceType {sourceType}");
            return null;
        }
        if (Replace(reward) is not { } replaced)
            return null;
        // Money that was paid for while the level ends comes on the next one.
        if (IsRewardBlocked(replaced) && !replaced.Type.IsMoney)
            Log.Error($"Nobody gives {replaced}. It waits until somebody does");
        return _contexts.CanRewardBeApplied(replaced, multiplier, sourceType) ? replaced : null;
    }

    /// <summary>All that happens before the first wait reaches the disk together: the promise ends where the reward begins.</summary>
    static Task Record(Func<Task> start) => PrefsManager.Together(start);
}
