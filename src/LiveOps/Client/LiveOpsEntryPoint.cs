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
            scope.Resolve<LiveOpsDiagnostics>().OnInitialized(setup.Time.GetElapsedTime(start), loader.LastLoadStats);
            return provider;
        }
        catch
        {
            scope.Dispose();
            throw;
        }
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
