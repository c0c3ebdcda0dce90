using Engine;
using R3;

namespace Game;

/// <summary>The clocks that the whole game goes by, and countdowns on them.</summary>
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
        _clocks = [new LocalTimeClock(local), new ServerUtcClock(game.Clock, servers)];
        _ticking = Observable.Interval(TimeSpan.FromSeconds(1)).Merge(Away.Where(isAway => !isAway).AsUnitObservable()).Subscribe(_ => Tick());
    }

    /// <summary>The player's time, each second in which no ad fills the screen.</summary>
    public Observable<DateTime> Seconds => GetTicked(GameClockId.LocalTime, tickUnderAds: false);

    public IGameClock Get(GameClockId clock) => _clocks[(int)clock];

    /// <param name="tickUnderAds">Whether time passes while an ad fills the screen.</param>
    public Observable<DateTime> GetTicked(GameClockId clock, bool tickUnderAds) =>
        tickUnderAds ? Get(clock).Ticked : Get(clock).Ticked.Where(_ => _ads is not { AdsShowing.CurrentValue: true });

    /// <summary>A countdown by the wall clock: it goes on while the game is closed.</summary>
    /// <param name="pauseWhile">Holds the countdown while its last value is true.</param>
    public ICountdownTimer CreateRealtime(GameClockId clock, bool tickUnderAds, Observable<bool>? pauseWhile = null) =>
        new CountdownTimer(Get(clock), Ticks(clock, tickUnderAds), pauseWhile ?? Observable.Return(false), endsOnDate: clock == GameClockId.ServerUtc);

    /// <summary>A countdown that asks for the remaining time instead of keeping it.</summary>
    public ICountdown CreatePassive(GameClockId clock, Func<TimeSpan> remainingProvider, bool tickUnderAds) =>
        new PassiveCountdown(Ticks(clock, tickUnderAds), remainingProvider);

    /// <summary>A countdown that runs only while the game is being played.</summary>
    public ICountdownTimer CreateGameTime(GameClockId clock) =>
        new CountdownTimer(Get(clock), Get(clock).Ticked, Away.Prepend(_application.IsPaused).CombineLatest(AdShowing, (away, ad) => away || ad));

    public void Dispose() => _ticking.Dispose();

    /// <summary>The player minimises the game or comes back.</summary>
    Observable<bool> Away => Observable.Merge(
        Observable.FromEvent(add => _application.Paused += add, remove => _application.Paused -= remove).Select(_ => true),
        Observable.FromEvent(add => _application.Resumed += add, remove => _application.Resumed -= remove).Select(_ => false));

    Observable<bool> AdShowing => _ads?.AdsShowing ?? Observable.Return(false);

    /// <summary>What passed behind an ad shows as soon as it is gone.</summary>
    Observable<DateTime> Ticks(GameClockId clock, bool tickUnderAds) => tickUnderAds
        ? Get(clock).Ticked
        : GetTicked(clock, false).Merge(AdShowing.Skip(1).Where(isShowing => !isShowing).Select(_ => Get(clock).Now));

    void Tick()
    {
        foreach (var clock in _clocks)
            clock.Tick();
    }
}
