using System.Numerics;

namespace Engine;

/// <summary>All that can be heard. Without a sound device everything plays on in silence.</summary>
public sealed class Audio
{
    /// <summary>The sum of many sounds is bent back below this level instead of cut off.</summary>
    const float Loudest = .95f;

    /// <summary>Seconds after which a device that wants no samples counts as gone. When the game stalls for a moment, it isn't.</summary>
    const float LongestRest = .5f;

    readonly Lock _lock = new();
    readonly List<Voice> _voices = [];
    readonly HashSet<object> _worldLocks = [];
    readonly Clock _clock;
    bool _isAsked;
    float _rest;

    internal Audio(GameLoop loop, Clock clock)
    {
        _clock = clock;
        loop.On(Phase.Waits, PassSilently, nameof(Audio));
    }

    /// <summary>Where the player hears the world from.</summary>
    public Transform? Listener { get; set; }

    /// <summary>Whether any owner has silenced the sounds of the world.</summary>
    public bool IsWorldLocked => _worldLocks.Count > 0;

    /// <summary>Whether there is a sound device. Without one, nobody needs to make sounds.</summary>
    public bool IsHeard { get; internal set; }

    /// <summary>How loud the player likes the music, and all else, from 0 to 1.</summary>
    public float MusicVolume { get; set; } = 1;
    public float SoundVolume { get; set; } = 1;

    /// <summary>Silences the sounds of the world until this owner and all others have unlocked them.</summary>
    public void LockWorld(object owner) => _worldLocks.Add(owner);
    public void UnlockWorld(object owner) => _worldLocks.Remove(owner);

    internal Voice Play(Sound sound, bool loops, float volume, float pan, float pitch, bool isMusic = false)
    {
        var voice = new Voice(sound, loops, volume, pan, pitch, LoudnessOf(isMusic)) { IsMusic = isMusic };
        lock (_lock)
            _voices.Add(voice);
        return voice;
    }

    /// <summary>Fills the samples that come next, left and right by turns. Called by the device's own thread.</summary>
    internal void Mix(Span<float> output)
    {
        Volatile.Write(ref _isAsked, true);
        output.Clear();
        lock (_lock)
        {
            foreach (var voice in _voices)
                voice.Mix(output, LoudnessOf(voice.IsMusic));
            _voices.RemoveAll(static voice => voice.IsOver);
        }
        foreach (ref var sample in output)
            if (MathF.Abs(sample) > Loudest / 2)
                sample = MathF.CopySign(Loudest / 2 * (1 + MathF.Tanh(2 * MathF.Abs(sample) / Loudest - 1)), sample);
    }

    /// <summary>To ears, half as loud is much less than half the swing.</summary>
    float LoudnessOf(bool isMusic)
    {
        var volume = isMusic ? MusicVolume : SoundVolume;
        return volume * volume;
    }

    /// <summary>Without a device, or while headphones are unplugged, sounds come to their end all the same.</summary>
    void PassSilently()
    {
        _rest = Interlocked.Exchange(ref _isAsked, false) ? 0 : _rest + _clock.UnscaledDelta;
        if (IsHeard && _rest < LongestRest || _voices.Count == 0)
            return;
        lock (_lock)
        {
            foreach (var voice in _voices)
                voice.Skip(_clock.UnscaledDelta);
            _voices.RemoveAll(static voice => voice.IsOver);
        }
    }

    /// <summary>How loud a place in the world is, and from which side it comes.</summary>
    internal (float Volume, float Pan) Hear(Vector3 place, float near, float far)
    {
        if (IsWorldLocked)
            return (0, 0);
        if (Listener is not { } listener)
            return (1, 0);
        var way = place - listener.Position;
        var distance = way.Length();
        var loudness = 1 - Math.Clamp((distance - near) / (far - near), 0, 1);
        return (loudness * loudness, distance < 1e-3f ? 0 : .6f * Vector3.Dot(way / distance, listener.Right));
    }
}
