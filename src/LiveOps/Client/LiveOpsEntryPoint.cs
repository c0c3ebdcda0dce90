using Autofac;
using Engine;

namespace LiveOps;

/// <summary>Starts the client.</summary>
public static class LiveOpsEntryPoint
{
    /// <summary>
    /// Ends when the backend has told who the player is, however long that takes; so the game doesn't wait for it.
    /// The remote values must be in force by now. A failed or cancelled start leaves nothing behind.
    /// </summary>
    public static async Task<LiveOpsProvider> StartAsync(LiveOpsSetup setup, CancellationToken cancellation = default)
    {
        var start = setup.Time.GetTimestamp();
        var scope = await Background.Run(() => Build(setup));
        try
        {
            cancellation.ThrowIfCancellationRequested();
            var (provider, loader) = (scope.Resolve<LiveOpsProvider>(), scope.Resolve<InitialBackendLoader>());
            await loader.LoadAsync(isInitial: true, cancellation);
            await scope.Resolve<UserExperimentService>().ReportAsync();
            await provider.Mailbox.SendUnsentAsync();
            cancellation.ThrowIfCancellationRequested();
            scope.Resolve<BackgroundReloadHandler>().RunAsync().Detach();
            Report(setup, setup.Time.GetElapsedTime(start), loader.LastLoadStats);
            return provider;
        }
        catch
        {
            scope.Dispose();
            throw;
        }
    }

    static void Report(LiveOpsSetup setup, TimeSpan duration, InitialLoadStats load)
    {
        setup.Diagnostics.SetInitialized();
        setup.Diagnostics.OnReported("liveops_initialized",
            ("duration_ms", (long)duration.TotalMilliseconds),
            ("gb_wait_ms", (long)setup.Features.InitialWait.TotalMilliseconds),
            ("balance_load_ms", (long)load.BalanceLoad.TotalMilliseconds),
            ("open_game_ms", (long)load.OpenGame.TotalMilliseconds),
            ("open_game_repeat_ms", (long)load.OpenGameRepeat.TotalMilliseconds),
            ("open_game_count", load.OpenGameCount),
            ("balance_download_ms", (long)load.BalanceDownload.TotalMilliseconds),
            ("balance_size_kb", load.BalanceDownloadBytes / 1024));
    }

    /// <summary>Every part listens before the first answer comes. Making them all takes longer than a frame.</summary>
    static IContainer Build(LiveOpsSetup setup)
    {
        var builder = new ContainerBuilder();
        builder.RegisterModule(new LiveOpsModule(setup));
        var scope = builder.Build();
        scope.Resolve<LiveOpsProvider>();
        scope.Resolve<UserExperimentService>();
        scope.Resolve<StoreTransactionService>();
        scope.Resolve<BackgroundReloadHandler>();
        return scope;
    }
}
