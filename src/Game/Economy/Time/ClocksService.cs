using R3;

namespace Game;

/// <summary>The clocks that all features use, and countdowns on them.</summary>
public sealed class ClocksService : IDisposable
{
    readonly Application _application;
    readonly IFullscreenAds? _ads;
    readonly GameClock[] _clocks;
    readonly IDisposable _ticking;

    public ClocksService(Runtime game, FairClock local, IEnumerable<IServerTime> servers, IEnumerable<IFullscreenAds> ads)
    {
        _application = game.Application;
        _ads = ads.Only();
        _clocks = [new LocalTimeClock(local), new ServerUtcClock(game.Clock, servers), new FairUtcClock(local)];
        _ticking = Observable.Interval(TimeSpan.FromSeconds(1)).Merge(Away.Where(isAway => !isAway).AsUnitObservable()).Subscribe(_ => Tick());
    }

    /// <summary>The player's local time, once a second, but not while an ad fills the screen.</summary>
    public Observable<DateTime> Seconds => GetTicked(GameClockId.LocalTime, tickUnderAds: false);

    public IGameClock Get(GameClockId clock) => _clocks[(int)clock];

    /// <param name="tickUnderAds">Whether time passes while an ad fills the screen.</param>
    public Observable<DateTime> GetTicked(GameClockId clock, bool tickUnderAds) =>
        tickUnderAds ? Get(clock).Ticked : Get(clock).Ticked.Where(_ => _ads is not { AdsShowing.CurrentValue: true });

    /// <summary>A countdown that goes on while the game is closed.</summary>
    /// <param name="pauseWhile">The countdown stands still while the last value is true.</param>
    public ICountdownTimer CreateRealtime(GameClockId clock, bool tickUnderAds, Observable<bool>? pauseWhile = null) =>
        new CountdownTimer(Get(clock), Ticks(clock, tickUnderAds), pauseWhile ?? Observable.Return(false), endsOnDate: clock == GameClockId.ServerUtc);

    /// <summary>A countdown that asks for the remaining time instead of keeping it.</summary>
    public ICountdown CreatePassive(GameClockId clock, Func<TimeSpan> remainingProvider, bool tickUnderAds) =>
        new PassiveCountdown(Ticks(clock, tickUnderAds), remainingProvider);

    /// <summary>A countdown that runs only while the game is being played.</summary>
    public ICountdownTimer CreateGameTime(GameClockId clock) =>
        new CountdownTimer(Get(clock), Get(clock).Ticked, Away.Prepend(_application.IsPaused).CombineLatest(AdShowing, (away, ad) => away || ad));

    public void Dispose() => _ticking.Dispose();

    /// <summary>True when the player minimises the game, false when he comes back.</summary>
    Observable<bool> Away => Observable.Merge(
        Observable.FromEvent(add => _application.Paused += add, remove => _application.Paused -= remove).Select(_ => true),
        Observable.FromEvent(add => _application.Resumed += add, remove => _application.Resumed -= remove).Select(_ => false));

    Observable<bool> AdShowing => _ads?.AdsShowing ?? Observable.Return(false);

    /// <summary>While an ad fills the screen, countdowns may stand still. As soon as it is gone, they show the right time.</summary>
    Observable<DateTime> Ticks(GameClockId clock, bool tickUnderAds) => tickUnderAds
        ? Get(clock).Ticked
        : GetTicked(clock, false).Merge(AdShowing.Skip(1).Where(isShowing => !isShowing).Select(_ => Get(clock).Now));

    void Tick()
    {
        foreach (var clock in _clocks)
            clock.Tick();
    }
}
