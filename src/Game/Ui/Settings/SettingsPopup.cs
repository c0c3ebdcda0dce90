using Engine;

namespace Game;

/// <summary>What the player wants to hear.</summary>
public sealed partial class SettingsPopup : Window
{
    Toggle _music, _sounds;

    public override WindowType WindowType => WindowType.Settings;
    public override QueuedEventType Queue => QueuedEventType.SettingsScreen;

    void Construct(MAudio audio, MBackMusic music)
    {
        _setSounds = audio.SetSoundEnabled;
        _setMusic = music.SetMusicEnabled;
        (_hasSounds, _hasMusic) = (() => audio.SoundEnabled.CurrentValue, () => music.MusicEnabled.CurrentValue);
    }

    Action<bool> _setSounds, _setMusic;
    Func<bool> _hasSounds, _hasMusic;
}
