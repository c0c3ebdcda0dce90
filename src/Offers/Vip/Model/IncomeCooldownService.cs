namespace Offers;

/// <summary>
/// Limits how often VIPs may double their income without a commercial: so many times, one more every so often, and a pause between two. The
/// limit is off unless a server sets it.
/// </summary>
public sealed class IncomeCooldownService(MRemoteConfig remote, FairClock clock, BigBossController vip)
{
    readonly Limits _limits = remote.GetRecord<Limits>("double_income_limits", limits => limits.Times <= 0 || limits.RefillSeconds > 0);

    /// <summary>Zero while the player is free to go on.</summary>
    public TimeSpan TimeUntilNextAd
    {
        get
        {
            if (!IsEnabled)
                return TimeSpan.Zero;
            Restore();
            var (pause, refill) = (clock.GetLeft(VipKeys.IncomeTaken, _limits.Pause), clock.GetLeft(VipKeys.IncomeRefilled, _limits.Refill));
            return Used >= _limits.Times && refill > pause ? refill : pause;
        }
    }

    public bool IsBlocked => TimeUntilNextAd > TimeSpan.Zero;

    /// <summary>Counts one use. False when the player has to wait.</summary>
    public bool TryConsume()
    {
        if (!IsEnabled)
            return true;
        if (IsBlocked)
            return false;
        PrefsManager.Together(() =>
        {
            if (Used == 0)
                clock.Begin(VipKeys.IncomeRefilled);
            Used++;
            clock.Begin(VipKeys.IncomeTaken);
        });
        return true;
    }

    /// <summary>How often the player may go on at once. None: as often as he likes.</summary>
    internal int? Left
    {
        get
        {
            if (!IsEnabled)
                return null;
            Restore();
            return Math.Max(0, _limits.Times - Used);
        }
    }

    internal void GiveBack() => Used = Math.Max(0, Used - 1);

    static int Used
    {
        get => PrefsManager.GetInt(VipKeys.IncomeTimesUsed);
        set => PrefsManager.SetInt(VipKeys.IncomeTimesUsed, value);
    }

    bool IsEnabled => _limits.Times > 0 && vip.PurchasedTier.CurrentValue > 0;

    /// <summary>Gives back one use for each wait that is over, also for several at once.</summary>
    void Restore()
    {
        if (Used == 0 || clock.GetBegin(VipKeys.IncomeRefilled) is not { } begin || (int)((clock.Now - begin) / _limits.Refill) is not (> 0 and var restored))
            return;
        Used = Math.Max(0, Used - restored);
        PrefsManager.SetTime(VipKeys.IncomeRefilled, begin + restored * _limits.Refill);
    }

    /// <param name="Times">None: there is no limit.</param>
    sealed record Limits(int Times, double RefillSeconds, double PauseSeconds)
    {
        public TimeSpan Refill => TimeSpan.FromSeconds(RefillSeconds);
        public TimeSpan Pause => TimeSpan.FromSeconds(PauseSeconds);
    }
}
