using System.Numerics;

namespace Game;

/// <summary>
/// Gives rewards that are counted, such as gems. Icons fly to their panel, and the balance grows with each that lands. What still flies
/// is saved apart, so that it arrives in any case.
/// </summary>
public abstract class RewardProvider<T>(RewardProviderArgs args) : IRewardProvider where T : struct, INumber<T>
{
    /// <summary>While this many rewards are flying, further ones are added without a flight.</summary>
    const int ActiveFlyAnimationLimit = 2;

    static readonly Logger Log = new(nameof(RewardProvider<>));

    int _flights;
    T _flying;

    /// <summary>Whose panel the icons fly to.</summary>
    protected abstract RewardId Currency { get; }

    protected abstract IRewardBalanceProvider<T> Balance { get; }

    /// <summary>What was given and isn't in the balance yet, as it is saved.</summary>
    protected abstract T Cash { get; set; }

    /// <summary>The currency's name in the event log. Currencies without one aren't logged.</summary>
    protected virtual string AnalyticsName => "";

    /// <summary>While false, nothing is given, and what was on its way waits.</summary>
    protected virtual bool IsAvailable => true;

    public abstract bool Gives(Reward reward);

    public virtual RewardContext GetRewardContext(Reward reward) => RewardContext.Everywhere;

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        if (startPoint is not null && IsAvailable && _flights < ActiveFlyAnimationLimit && args.Animator.BringPanel(Currency) is { } panel)
            return Fly(reward, GetAmount(reward, multiplier), startPoint, panel, sourceType, FlyAnimationParams.Of(speed));
        ApplyImmediate(reward, multiplier, sourceType);
        return Task.CompletedTask;
    }

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        if (!IsAvailable)
            return;
        var amount = GetAmount(reward, multiplier);
        Add(amount);
        Report(reward, amount, sourceType);
    }

    public virtual void FlushCache() => Flush();
    public virtual void PostFlushCache() { }

    public void Clear()
    {
        _flying = T.Zero;
        Flush();
    }

    protected abstract T GetAmount(Reward reward, float multiplier);

    protected virtual void Add(T amount) => Balance.Add(amount);

    /// <summary>What an earlier run left on its way arrives.</summary>
    protected void Flush()
    {
        var amount = Cash - _flying;
        if (IsAvailable && amount > T.Zero)
            Arrive(amount);
    }

    /// <summary>Cancels everything that is still flying or saved as on its way.</summary>
    protected void Drop() => (Cash, _flying) = (T.Zero, T.Zero);

    async Task Fly(Reward reward, T amount, Node startPoint, BalanceTarget panel, string? sourceType, FlyAnimationParams style)
    {
        await Fly(amount, RewardLooks.Of(reward).FlyingIcon, startPoint, panel.Target, style, panel.Punch);
        Report(reward, amount, sourceType);
    }

    /// <summary>Lets an amount fly to any part of the screen, and adds it on arrival.</summary>
    /// <param name="onGetTarget">Called with each icon that lands.</param>
    protected async Task Fly(T amount, Sprite icon, Node startPoint, Rect target, FlyAnimationParams style, Action onGetTarget)
    {
        var count = style.GetFlyAmount(double.CreateSaturating(amount));
        var (landed, arrived) = (0, T.Zero);
        _flights++;
        _flying += amount;
        Cash += amount;
        try
        {
            await args.Animator.Fly(icon, count, startPoint, target, style, () =>
            {
                onGetTarget();
                Land(++landed);
            }, Currency);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Only the show has failed.
            Log.Error(error, $"{amount} {Currency} in flight");
        }
        finally
        {
            _flights--;
            Land(count);
            // The save rounds money, which can leave a crumb on its way.
            if (_flights == 0)
                Clear();
        }

        void Land(int icons)
        {
            // Counted from the whole, so that the parts make up exactly the sum.
            var part = T.CreateTruncating(double.CreateChecked(amount) * icons / count) - arrived;
            arrived += part;
            // When the level has ended, nothing is left to add.
            part = T.Min(part, _flying);
            _flying -= part;
            if (part > T.Zero)
                Arrive(part);
        }
    }

    /// <summary>Moves an amount from what is on its way into the balance, in one step on the disk.</summary>
    void Arrive(T amount) => PrefsManager.Together(() =>
    {
        Cash = T.Max(Cash - amount, T.Zero);
        Add(amount);
    });

    void Report(Reward reward, T amount, string? sourceType)
    {
        if (AnalyticsName.Length > 0)
            args.Logs.Note(reward, sourceType, AnalyticsName, int.CreateSaturating(amount), AnalyticsName, float.CreateSaturating(Balance.CurrentAmount));
    }
}
