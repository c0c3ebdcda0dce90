using Engine;
using R3;

namespace Game;

/// <summary>Plays what belongs to the moment, as long as the player wants to hear sounds at all.</summary>
public sealed class MAudio : IDisposable
{
    /// <summary>A hundred coins in a moment ring like one.</summary>
    const double ShortestInterval = .1;

    readonly Runtime _game;
    readonly SoundLibrary _sounds;
    readonly AudioSource _source = new();
    readonly Node _node = new("sounds");
    readonly Dictionary<AudioEvent, double> _played = [];
    readonly ReactiveProperty<bool> _soundEnabled = new(PrefsManager.GetInt(PrefKeys.SoundEnabled, 1) == 1);

    public MAudio(Runtime game, SoundLibrary sounds)
    {
        (_game, _sounds) = (game, sounds);
        _node.Add(_source);
        game.Scenes.Lasting.Add(_node);
        game.Audio.IsMuted = !_soundEnabled.Value;
        game.Ui.ButtonClicked += OnClicked;
    }

    public ReadOnlyReactiveProperty<bool> SoundEnabled => _soundEnabled;

    public void SetSoundEnabled(bool isEnabled)
    {
        _soundEnabled.Value = isEnabled;
        _game.Audio.IsMuted = !isEnabled;
        PrefsManager.SetInt(PrefKeys.SoundEnabled, isEnabled ? 1 : 0);
    }

    public void PlaySound(AudioEvent type)
    {
        var now = _game.Clock.RealTime;
        if (!_game.Audio.IsHeard || now - _played.GetValueOrDefault(type, double.NegativeInfinity) < ShortestInterval)
            return;
        _played[type] = now;
        Play(Effects.Of(type)).Detach();
    }

    /// <summary>Unless something covers the world.</summary>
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

    async Task Play(SoundRecipe sound) => _source.PlayOnce(await _sounds.GetAsync(sound));

    void OnClicked(Button button)
    {
        if (button.Get<ButtonSound>() is not { } own)
            PlaySound(AudioEvent.ClickUI);
        else if (own.Sound is { } sound)
            PlaySound(sound);
    }
}

/// <summary>Gives a button a sound of its own.</summary>
/// <param name="sound">None: whoever answers the click plays something.</param>
public sealed class ButtonSound(AudioEvent? sound) : Component
{
    public AudioEvent? Sound { get; set; } = sound;
}
