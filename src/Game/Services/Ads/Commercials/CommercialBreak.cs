namespace Game;

/// <summary>Shows the commercials of the highway, one after the other.</summary>
sealed class CommercialBreak : IAdsProvider
{
    static readonly Logger Log = Logger.For<CommercialBreak>();

    readonly Runtime _game;
    readonly SoundLibrary _sounds;
    int _next;

    public CommercialBreak(Runtime game, SoundLibrary sounds)
    {
        (_game, _sounds, _next) = (game, sounds, game.Random.Range(0, Commercial.All.Count));
        if (game.Audio.IsHeard)
            sounds.Prepare([Songs.Jingle]).Detach();
    }

    public bool IsReady => true;

    public async Task<AdResult> Show(bool isRewarded, CancellationToken token)
    {
        _game.Audio.LockWorld(this);
        var scene = _game.Scenes.Add(new("commercial") { Unscaled = true }, activate: false);
        try
        {
            return await Open(scene, Commercial.All[_next++ % Commercial.All.Count], _sounds).Watch(isRewarded, token);
        }
        catch (Exception error) when (!token.IsCancellationRequested)
        {
            Log.Error(error);
            return AdResult.Failed;
        }
        finally
        {
            _game.Scenes.Unload(scene);
            _game.Audio.UnlockWorld(this);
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
