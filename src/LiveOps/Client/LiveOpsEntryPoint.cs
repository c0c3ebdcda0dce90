using Autofac;

namespace LiveOps;

/// <summary>Starts the client.</summary>
public static class LiveOpsEntryPoint
{
    /// <summary>
    /// Ends when the backend has told who the player is, however long that takes; so the game doesn't wait for it.
    /// A failed or cancelled start leaves nothing behind.
    /// </summary>
    public static async Task<LiveOpsProvider> StartAsync(LiveOpsSetup setup, CancellationToken cancellation = default)
    {
        var builder = new ContainerBuilder();
        builder.RegisterModule(new LiveOpsModule(setup));
        var scope = builder.Build();
        var start = setup.Time.GetTimestamp();
        try
        {
            // Every part listens before the first answer comes.
            var provider = scope.Resolve<LiveOpsProvider>();
            var experiments = scope.Resolve<UserExperimentService>();
            scope.Resolve<StoreTransactionService>();
            var reload = scope.Resolve<BackgroundReloadHandler>();

            await scope.Resolve<InitialBackendLoader>().LoadAsync(isInitial: true, cancellation);
            await scope.Resolve<NewbieEventService>().CheckAsync();
            await experiments.ReportAsync();
            await provider.Mailbox.SendUnsentAsync();
            _ = reload.RunAsync();
            var duration = (long)setup.Time.GetElapsedTime(start).TotalMilliseconds;
            setup.EventLog.Write("liveops_initialized", new Dictionary<string, object?> { ["duration_ms"] = duration });
            return provider;
        }
        catch
        {
            scope.Dispose();
            throw;
        }
    }
}
