using Engine;
using R3;

namespace Game;

/// <summary>What the player wants to hear.</summary>
public sealed partial class SettingsPopup : Window
{
    MAudio _audio;
    MBackMusic _backMusic;
    Toggle _music, _sounds;

    public override WindowType WindowType => WindowType.Settings;
    public override QueuedEventType Queue => QueuedEventType.SettingsScreen;

    void Construct(MAudio audio, MBackMusic backMusic) => (_audio, _backMusic) = (audio, backMusic);

    protected override void OnAwakeInner()
    {
        _music.Wanted += _backMusic.SetMusicEnabled;
        _sounds.Wanted += _audio.SetSoundEnabled;
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_backMusic.MusicEnabled.Subscribe(isOn => _music.IsOn = isOn));
        WhileOpen(_audio.SoundEnabled.Subscribe(isOn => _sounds.IsOn = isOn));
    }
}
