using System.Diagnostics.CodeAnalysis;
using LiveOps;
using R3;

namespace Game;

/// <summary>The live-ops client of this run, once a backend has answered. That may be at any moment, or never.</summary>
public sealed class LiveOpsService(Runtime game, Linker run) : IServerTime, IDisposable
{
    static readonly Logger Log = Logger.For<LiveOpsService>();

    readonly Subject<LiveOpsProvider> _initialized = new();

    /// <summary>Fires when the client has started.</summary>
    public Observable<LiveOpsProvider> Initialized => _initialized;

    public LiveOpsProvider? Provider { get; private set; }

    [MemberNotNullWhen(true, nameof(Provider))]
    public bool IsActive => Provider is { IsDisposed: false };

    /// <summary>The backend is one that other machines reach, too, whether or not it answers.</summary>
    public bool IsHosted { get; private set; }

    DateTime? IServerTime.UtcNow => IsActive ? game.Clock.UtcNow + Provider.Time.Offset : null;
    DateTime IServerTime.LastServerUtcStamp => Provider?.Time.LastServerUtcStamp ?? default;

    public void Dispose() => Provider?.Dispose();

    internal async Task<LiveOpsProvider> StartAsync(LiveOpsSetup setup)
    {
        IsHosted = !setup.Backend.IsInProcess;
        var provider = Provider = await LiveOpsEntryPoint.StartAsync(setup, run.Token);
        Log.Info("The backend knows the player");
        _initialized.OnNext(provider);
        return provider;
    }
}
