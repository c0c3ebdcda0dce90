using Engine;

namespace Game;

/// <summary>Prepares the current level behind a loading screen, so that no frame has to wait for it.</summary>
public sealed class MPrefabLoader(GameStats stats, Runtime game)
{
    public LevelPlan Plan => Campaign.Level(stats.LevelNumber);

    /// <summary>The prepared level, for the scene that is about to begin.</summary>
    public Level? LoadedLevel { get; private set; }

    public async Task PreLoadCurrentLevel(CancellationToken token)
    {
        LoadedLevel = null;
        var plan = Plan;
        LoadedLevel = await Background.Run(() => LevelBuilder.Build(plan, game.Display.IsWatched));
        token.ThrowIfCancellationRequested();
    }
}
