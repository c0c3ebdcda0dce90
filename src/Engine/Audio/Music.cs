namespace Engine;

/// <summary>The music of a place, and themes that take over for a while. One fades out before the next fades in.</summary>
public sealed class Music : Component
{
    const float FadeTime = 1, FullVolume = .5f;

    readonly AudioSource _place = new() { IsMusic = true, Loop = true, Volume = 0 }, _theme = new() { IsMusic = true, Volume = 0 };
    Sound? _placeSong, _themeSong;

    public bool IsThemePlaying => _themeSong is not null;

    /// <summary>Silent at once. Afterwards it fades in, for it goes on in the middle of a phrase.</summary>
    public bool Mute
    {
        get;
        set
        {
            if (field && !value)
                _place.Volume = _theme.Volume = 0;
            field = _place.Mute = _theme.Mute = value;
        }
    }

    /// <summary>The music of where the player is now; none for silence.</summary>
    public void Play(Sound? song) => _placeSong = song;

    /// <summary>Plays a theme until <see cref="EndTheme"/>, or once.</summary>
    public void PlayTheme(Sound theme, bool loops = true) => (_themeSong, _theme.Loop) = (theme, loops);

    public void EndTheme() => _themeSong = null;

    protected internal override void OnCreate()
    {
        Node.Add(_place);
        Node.Add(_theme);
    }

    protected internal override void OnUpdate()
    {
        if (_theme.Clip == _themeSong && _theme is { Clip: not null, Loop: false, IsPlaying: false })
            _themeSong = null;
        var (on, off) = IsThemePlaying ? (_theme, _place) : (_place, _theme);
        var song = _themeSong ?? _placeSong;
        var step = Clock.UnscaledDelta / FadeTime * FullVolume;
        if (!FadeOut(off, step) || on.Clip != song && !FadeOut(on, step) || song is null)
            return;
        if (on.Clip is null)
        {
            on.Clip = song;
            on.Play();
        }
        on.Volume = Math.Min(FullVolume, on.Volume + step);
    }

    /// <summary>Goes on fading, and says whether nothing is left to be heard.</summary>
    static bool FadeOut(AudioSource source, float step)
    {
        source.Volume -= step;
        if (source.Volume > 0)
            return false;
        source.Stop();
        source.Clip = null;
        return true;
    }
}
