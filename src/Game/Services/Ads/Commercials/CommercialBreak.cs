using Engine;

namespace Game;

/// <summary>Shows the commercials of the highway, one after the other.</summary>
sealed class CommercialBreak(Runtime game, SoundLibrary sounds) : IAdsProvider
{
    static readonly Logger Log = Logger.For<CommercialBreak>();

    int _next = game.Random.Range(0, Commercial.All.Count);

    public bool IsReady => true;

    public async Task<AdResult> Show(CancellationToken token)
    {
        var scene = game.Scenes.Add(new("commercial") { Unscaled = true }, activate: false);
        try
        {
            return await Open(scene, Commercial.All[_next++ % Commercial.All.Count], sounds).Watch(token);
        }
        catch (Exception error) when (!token.IsCancellationRequested)
        {
            Log.Error(error);
            return AdResult.Failed;
        }
        finally
        {
            game.Scenes.Unload(scene);
        }
    }

    /// <summary>The film begins at once.</summary>
    public static Film Open(Scene scene, Commercial commercial, SoundLibrary sounds)
    {
        var film = new Film(commercial, sounds);
        // Above all windows, and below loading screens.
        var screen = Node.Ui("screen");
        screen.Add(new Canvas { Order = 800 });
        screen.Add(film);
        scene.Add(screen);
        return film;
    }
}
