namespace Game;

/// <summary>Prepares the next level behind a loading screen, so that no frame has to wait for it.</summary>
public sealed class MPrefabLoader(Whereabouts player, Runtime game)
{
    static readonly Logger Log = Logger.For<MPrefabLoader>();

    Level? _loaded;

    public async Task PreLoadCurrentLevel(CancellationToken token)
    {
        var plan = player.Plan;
        try
        {
            _loaded = await Background.Run(() => LevelBuilder.Build(plan, game.Display.IsWatched));
        }
        catch (Exception exception)
        {
            // Logged here, because those who wait for the level can't tell where the exception comes from.
            Log.Error($"{plan.Id} Operation Exception: {exception.Message}");
            throw;
        }
        token.ThrowIfCancellationRequested();
    }

    /// <summary>The prepared level. From now on it lasts only as long as its scene.</summary>
    public Level TakeLevel() => Interlocked.Exchange(ref _loaded, null) ?? throw new InvalidOperationException("No level has been prepared.");
}
