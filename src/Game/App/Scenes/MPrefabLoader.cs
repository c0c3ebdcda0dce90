using Engine;

namespace Game;

/// <summary>Prepares the current level behind a loading screen, so that no frame has to wait for it.</summary>
public sealed class MPrefabLoader(GameStats stats, Runtime game)
{
    Level? _loaded;

    public LevelPlan Plan => Campaign.Level(stats.LevelNumber);

    public async Task PreLoadCurrentLevel(CancellationToken token)
    {
        var plan = Plan;
        _loaded = await Background.Run(() => LevelBuilder.Build(plan, game.Display.IsWatched));
        token.ThrowIfCancellationRequested();
    }

    /// <summary>The prepared level. From now on it lasts only as long as its scene.</summary>
    public Level TakeLevel() => Interlocked.Exchange(ref _loaded, null) ?? throw new InvalidOperationException("No level has been prepared.");
}
