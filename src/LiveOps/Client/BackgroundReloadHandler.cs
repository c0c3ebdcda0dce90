using Engine;

namespace LiveOps;

/// <summary>Asks the backend anew every few minutes, and soon after an event has ended.</summary>
public sealed class BackgroundReloadHandler : IDisposable
{
    static readonly Logger Log = Logger.For<BackgroundReloadHandler>();

    static readonly TimeSpan MinReloadDelay = TimeSpan.FromMinutes(5);
    static readonly TimeSpan ForcedReloadDelay = TimeSpan.FromMinutes(1);
    static readonly TimeSpan CheckInterval = TimeSpan.FromSeconds(30);

    readonly InitialBackendLoader _loader;
    readonly ApplicationUpdateHandler _updates;
    readonly EventRepository _events;
    readonly CommonBalanceRepository _commonBalance;
    readonly EventSettingsRepository _eventSettings;
    readonly BackendTimeRepository _time;
    readonly TimeProvider _clock;
    readonly Random _random;
    readonly CancellationTokenSource _stop = new();
    DateTime _lastReload;
    TimeSpan _randomDelay;

    public BackgroundReloadHandler(
        InitialBackendLoader loader, AuthenticationFilter authentication, ApplicationUpdateHandler updates, EventRepository events,
        CommonBalanceRepository commonBalance, EventSettingsRepository eventSettings, BackendTimeRepository time, TimeProvider clock, Random random)
    {
        (_loader, _updates, _events, _commonBalance, _eventSettings) = (loader, updates, events, commonBalance, eventSettings);
        (_time, _clock, _random) = (time, clock, random);
        authentication.ReauthenticateHandler = ReloadAsync;
    }

    public async Task RunAsync()
    {
        Plan();
        while (!_stop.IsCancellationRequested)
        {
            await Task.Delay(CheckInterval, _clock, _stop.Token).Quietly();

            // If the clock was set back, the next reload would be that much further ahead.
            if (_time.UtcNow < _lastReload)
                Plan();
            try
            {
                if (!_stop.IsCancellationRequested && _time.UtcNow >= GetNextReload())
                    await ReloadAsync();
            }
            catch (Exception error) when (!_stop.IsCancellationRequested)
            {
                // The next try comes when it was planned, as after a success.
                Log.Error(error, "Failed to reload");
            }
            catch (Exception)
            {
                // The client was stopped on the way.
            }
        }
    }

    public void Dispose() => _stop.Cancel();

    Task<bool> ReloadAsync()
    {
        Plan();
        return _loader.LoadAsync(isInitial: false, _stop.Token);
    }

    void Plan()
    {
        _lastReload = _time.UtcNow;
        _randomDelay = _commonBalance.Data?.UserReloadDelayRandom is { } range ? _random.Next(range) : TimeSpan.Zero;
    }

    DateTime GetNextReload()
    {
        if (_updates.IsBalanceForced)
            return _lastReload + ForcedReloadDelay;
        var delay = _commonBalance.Data?.UserReloadDelay > MinReloadDelay ? _commonBalance.Data.UserReloadDelay : MinReloadDelay;
        var processing = _eventSettings.Common?.RewardProcessingTime ?? TimeSpan.Zero;

        // When an event has ended, its results are worth a reload, too. Those that were due before the last reload came with it.
        // An event that ends later, or never, has none until then.
        var regular = _lastReload + delay + _randomDelay;
        var results = _events.Events.Where(item => item.IsJoined && item.EndDate < regular)
            .Select(item => item.EndDate + processing + _randomDelay)
            .Where(due => due > _lastReload);
        return results.Append(regular).Min();
    }
}
