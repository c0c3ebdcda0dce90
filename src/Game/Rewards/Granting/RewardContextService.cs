using System.Globalization;
using R3;

namespace Game;

/// <summary>
/// Keeps rewards that can't be given where the player is, until he comes to the right place. A present is good for a month. What he has
/// paid for waits as long as it takes, and so does what nobody can give yet.
/// </summary>
public sealed class RewardContextService(RewardProviderService providers, FairClock time) : IDisposable
{
    static readonly TimeSpan PresentLifetime = TimeSpan.FromDays(30);

    readonly HashSet<RewardContext> _current = [RewardContext.None, RewardContext.Everywhere];
    readonly ListWrapper<Entry> _kept = PrefsManager.GetRecord<ListWrapper<Entry>>(PrefKeys.RewardContextCache);
    RewardContext? _reopened;
    bool _isDisposed;

    /// <summary>The place for a kept reward has come: whoever listens gives it.</summary>
    public event Action<Reward, float, string?>? RewardCanBeApplied;

    public void OnAwake()
    {
        var timeless = _kept.List.FindAll(entry => entry._t <= 0);
        foreach (var entry in timeless)
            entry._t = time.Now.Ticks;
        if (_kept.List.RemoveAll(entry => entry._r.ID == RewardId.None) + timeless.Count > 0)
            Save();
    }

    /// <summary>Old versions kept rewards that could be given anywhere, and never gave them. Of those, only what is still useful is given now.</summary>
    public void RemoveStuckEverywhereEntries()
    {
        if (PrefsManager.GetBool(PrefKeys.RewardContextCacheEverywhereMigrated))
            return;
        PrefsManager.SetBool(PrefKeys.RewardContextCacheEverywhereMigrated, true);
        if (_kept.List.RemoveAll(entry => ContextOf(entry._r) == RewardContext.Everywhere && !CanComeLate(entry._r)) > 0)
            Save();

        static bool CanComeLate(Reward reward) => reward
            is { Type: RewardType.MoneyBooster or RewardType.GemBooster }
            or { Type: RewardType.Currency, ID: RewardId.CurrencyGem or RewardId.CurrencyBourbon or RewardId.CurrencyHammer };
    }

    /// <summary>The reward is for another place, such as an event that isn't running: it would be kept until the player is there.</summary>
    public bool IsElsewhere(Reward reward) => ContextOf(reward) is { } context && !_current.Contains(context) && (reward.IsBought || context != _reopened);

    /// <summary>True when the reward can be given now. Otherwise it is kept here, and the caller is done with it.</summary>
    public bool CanRewardBeApplied(Reward reward, float multiplier, string? sourceType)
    {
        if (!_isDisposed && ContextOf(reward) is not null && !IsElsewhere(reward))
            return true;
        // The level that the money was for has ended. What was paid for waits for the next one.
        if (_isDisposed && reward.Type.IsMoney && !reward.IsBought)
            return false;
        var since = reward.IsBought || ContextOf(reward) is null ? DateTime.MaxValue : time.Now;
        _kept.List.Add(new() { _r = reward, _m = multiplier.ToString("F3", CultureInfo.InvariantCulture), _s = sourceType ?? "", _t = since.Ticks });
        Save();
        return false;
    }

    public void OnContextStarted(RewardContext context)
    {
        if (!_isDisposed && _current.Add(context))
            GiveWaiting();
    }

    /// <summary>
    /// After an event's end, lets the player still be given what he wins in it, until the result is disposed. Kept rewards, and what he buys meanwhile,
    /// wait for the next run.
    /// </summary>
    /// <returns>Closes it again.</returns>
    public IDisposable Reopen(RewardContext context)
    {
        _reopened = context;
        return Disposable.Create(() => _reopened = null);
    }

    /// <summary>Gives what has waited for a place, or for a feature, that is there now.</summary>
    internal void GiveWaiting()
    {
        if (RewardCanBeApplied is not { } apply)
            return;
        foreach (var entry in _kept.List.Where(entry => IsCurrent(entry._r) && !IsTooOld(entry)).ToArray())
            PrefsManager.Together(() =>
            {
                _kept.List.Remove(entry);
                Save();
                apply(entry._r, entry.Multiplier, entry._s.Length > 0 ? entry._s : null);
            });
    }

    public void OnContextEnded(RewardContext context) => _current.Remove(context);

    public void Dispose() => _isDisposed = true;

    /// <summary>An old present isn't given, but it isn't deleted either, for the clock may be wrong only today.</summary>
    bool IsTooOld(Entry entry) => time.Now.Ticks - entry._t > PresentLifetime.Ticks;

    bool IsCurrent(Reward reward) => ContextOf(reward) is { } context && _current.Contains(context);

    /// <summary>Null for rewards that no feature gives.</summary>
    RewardContext? ContextOf(Reward reward) => providers.GetProvider(reward)?.GetRewardContext(reward);

    void Save() => PrefsManager.SetRecord(PrefKeys.RewardContextCache, _kept);

    /// <summary>A reward with its multiplier, the place that gave it, and the time from which on it grows old. The first versions kept none.</summary>
    sealed class Entry
    {
        public Reward _r;
        public string _m;
        public string _s;
        public long _t;

        /// <summary>A multiplier that can't be read counts as 1, so that the player still gets his reward.</summary>
        public float Multiplier => float.TryParse(_m, CultureInfo.InvariantCulture, out var multiplier) ? multiplier : 1;
    }
}
