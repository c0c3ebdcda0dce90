namespace Engine;

/// <summary>Plays sounds for an object. Deactivating it ends them.</summary>
public sealed class AudioSource : Component
{
    readonly List<(Voice Voice, float Volume)> _once = [];
    Voice? _voice;

    /// <summary>What <see cref="Play"/> plays.</summary>
    public Sound? Clip { get; set; }
    public bool Loop { get; set; }
    public float Pitch { get; set; } = 1;

    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Update();
        }
    } = 1;

    public bool Mute
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>Heard from the object's place, at full volume up to the near distance and not at all from the far one on.</summary>
    public bool IsInWorld { get; set; }
    public float Near { get; set; } = 30;
    public float Far { get; set; } = 90;

    internal bool IsMusic { get; init; }

    public bool IsPlaying => _voice is { IsOver: false };

    static Audio Audio => Runtime.Current.Audio;

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || !IsRunning)
            return;
        var (volume, pan) = Hear();
        _voice = Audio.Play(Clip, Loop, volume, pan, Pitch, IsMusic);
    }

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    /// <summary>Plays a sound beside all others.</summary>
    public void PlayOnce(Sound sound, float volume = 1)
    {
        if (!IsRunning)
            return;
        var (loudness, pan) = Hear();
        _once.Add((Audio.Play(sound, loops: false, volume * loudness, pan, Pitch), volume));
    }

    /// <summary>Ends the sounds that were played once, too.</summary>
    public void StopAll()
    {
        Stop();
        foreach (var (voice, _) in _once)
            voice.Stop();
        _once.Clear();
    }

    protected internal override void OnLateUpdate()
    {
        _once.RemoveAll(static sound => sound.Voice.IsOver);
        if (IsInWorld)
            Update();
    }

    protected internal override void OnDisable() => StopAll();

    void Update()
    {
        if (_voice is null && _once.Count == 0)
            return;
        var (volume, pan) = Hear();
        if (_voice is not null)
            (_voice.Volume, _voice.Pan, _voice.Pitch) = (volume, pan, Pitch);
        foreach (var (voice, own) in _once)
            (voice.Volume, voice.Pan) = (own * volume, pan);
    }

    (float Volume, float Pan) Hear()
    {
        if (Mute)
            return (0, 0);
        var (loudness, pan) = IsInWorld ? Audio.Hear(Transform.Position, Near, Far) : (1, 0);
        return (Volume * loudness, pan);
    }
}
