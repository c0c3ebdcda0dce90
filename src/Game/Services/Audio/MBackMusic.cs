namespace Game;

/// <summary>The music of the level, and the themes of stories that take its place for a while.</summary>
public sealed class MBackMusic : IDisposable
{
    readonly Runtime _game;
    readonly SoundLibrary _sounds;
    readonly MSceneLoader _levels;
    readonly Music _music = new();
    readonly Node _node = new("music");
    SoundRecipe? _song, _theme;
    bool _isFinale;

    public MBackMusic(Runtime game, SoundLibrary sounds, MSceneLoader levels)
    {
        (_game, _sounds, _levels) = (game, sounds, levels);
        _node.Add(_music);
        game.Scenes.Lasting.Add(_node);
        game.Audio.MusicVolume = SavedVolume.Get(PrefKeys.MusicEnabled, PrefKeys.MusicVolume);
        levels.SceneLoaded += PlayLevel;
    }

    /// <summary>The player's choice, from 0 to 1.</summary>
    public float Volume
    {
        get => _game.Audio.MusicVolume;
        set => SavedVolume.Set(PrefKeys.MusicEnabled, PrefKeys.MusicVolume, _game.Audio.MusicVolume = value);
    }

    /// <summary>Silent for a while, whatever the player has chosen.</summary>
    public bool IsPaused { set => _music.Mute = value; }

    /// <summary>A theme that plays once is being heard.</summary>
    public bool IsFinaleHeard => _isFinale && _music.IsThemePlaying;

    /// <summary>Plays a theme until <see cref="FadeToBack"/> or the next level, or once.</summary>
    public async void FadeTo(SoundRecipe theme, bool loops = true)
    {
        (_theme, _isFinale) = (theme, !loops);
        if (loops)
            _sounds.Key = theme.Key ?? 0;
        if (await Get(theme) is { } sound && _theme == theme)
            _music.PlayTheme(sound, loops);
    }

    /// <summary>Gives the music of the level its place again. A theme that plays once is heard to its end.</summary>
    public void FadeToBack()
    {
        _sounds.Key = _song?.Key ?? 0;
        if (_isFinale)
            return;
        _theme = null;
        _music.EndTheme();
    }

    public void Dispose()
    {
        _levels.SceneLoaded -= PlayLevel;
        _node.Destroy();
    }

    async void PlayLevel()
    {
        var song = _song = _levels.Gameplay!.Services.Get<LevelPlan>().Song;
        _isFinale = false;
        FadeToBack();
        if (await Get(song) is { } sound && _song == song)
            _music.Play(sound);
    }

    /// <summary>A song may have to be made first, which takes seconds. By then, something else may be wanted.</summary>
    async Task<Sound?> Get(SoundRecipe song) => _game.Audio.IsHeard ? await _sounds.GetAsync(song) : null;
}
