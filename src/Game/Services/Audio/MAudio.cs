namespace Game;

/// <summary>Plays what belongs to the moment, as long as the player wants to hear sounds at all.</summary>
public sealed class MAudio : IDisposable
{
    /// <summary>Seconds until a sound can be heard again, and until it is as loud as before.</summary>
    const double ShortestInterval = .1, Breath = .4;

    readonly Runtime _game;
    readonly SoundLibrary _sounds;
    readonly AudioSource _source = new();
    readonly Node _node = new("sounds");
    readonly Dictionary<(SoundRecipe, int), double> _played = [];

    public MAudio(Runtime game, SoundLibrary sounds)
    {
        (_game, _sounds) = (game, sounds);
        _node.Add(_source);
        game.Scenes.Lasting.Add(_node);
        game.Audio.SoundVolume = SavedVolume.Get(PrefKeys.SoundEnabled, PrefKeys.SoundVolume);
        game.Ui.ButtonClicked += OnClicked;
        if (game.Audio.IsHeard)
            sounds.Prepare(Effects.First).Detach();
    }

    /// <summary>The player's choice, from 0 to 1.</summary>
    public float Volume
    {
        get => _game.Audio.SoundVolume;
        set => SavedVolume.Set(PrefKeys.SoundEnabled, PrefKeys.SoundVolume, _game.Audio.SoundVolume = value);
    }

    /// <param name="step">Of several rewards, each rings a step higher than the one before.</param>
    public void Play(SoundRecipe sound, int? step = null, float volume = 1)
    {
        var now = _game.Clock.RealTime;
        var key = (sound, Math.Min(step ?? 0, SoundLibrary.HighestStep));
        var pause = now - _played.GetValueOrDefault(key, double.NegativeInfinity);
        if (!_game.Audio.IsHeard || pause < ShortestInterval)
            return;
        // A sound that comes again and again is quieter.
        volume *= (float)Math.Clamp(pause / Breath, .4, 1);
        _played[key] = now;
        Ring(sound, _sounds.PitchOf(sound, step), volume).Detach();
    }

    public void PlaySound(AudioEvent type) => Play(Effects.Of(type));

    /// <summary>Plays a sound of the world, unless something covers that.</summary>
    public void PlayWorldSound(AudioEvent type)
    {
        if (!_game.Audio.IsWorldLocked)
            PlaySound(type);
    }

    public void Dispose()
    {
        _game.Ui.ButtonClicked -= OnClicked;
        _node.Destroy();
    }

    async Task Ring(SoundRecipe recipe, float pitch, float volume)
    {
        var sound = await _sounds.GetAsync(recipe);
        _source.Pitch = pitch;
        _source.PlayOnce(sound, volume);
    }

    void OnClicked(Button button)
    {
        if (button.Get<SilentButton>() is null)
            PlaySound(AudioEvent.ClickUI);
    }
}

/// <summary>Takes the click out of a button: what answers it plays a sound itself.</summary>
public sealed class SilentButton : Component;
