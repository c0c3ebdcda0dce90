using Engine;

namespace Game;

/// <summary>Prepares the current level behind a loading screen, so that no frame has to wait for it.</summary>
public sealed class MPrefabLoader(GameStats stats, Runtime game)
{
    static readonly Logger Log = Logger.For<MPrefabLoader>();

    public LevelPlan Plan => Campaign.Level(stats.LevelNumber);

    /// <summary>The prepared level, for the scene that is about to begin.</summary>
    public Level? LoadedLevel { get; private set; }

    /// <summary>What can't be prepared is tried again as often as the player likes.</summary>
    public async Task PreLoadCurrentLevel(SceneFader screen, CancellationToken token)
    {
        LoadedLevel = null;
        while (LoadedLevel is null)
            try
            {
                var plan = Plan;
                LoadedLevel = await Background.Run(() => LevelBuilder.Build(plan, game.Display.IsWatched));
                token.ThrowIfCancellationRequested();
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                Log.Error(exception, "The level can't be loaded");
                await screen.AskToRetry(exception, token);
            }
    }
}
