namespace Engine;

/// <summary>A sound on its way through the mixer.</summary>
/// <param name="loudness">With which it will be mixed at first.</param>
sealed class Voice(Sound sound, bool loops, float volume, float pan, float pitch, float loudness = 1)
{
    /// <summary>Volumes glide to new values within this time, because leaps are heard as clicks.</summary>
    const float GlideTime = .01f;
    const float GlideStep = 1 / (GlideTime * Sound.Rate);

    double _position;
    // A loop begins in the middle of its waves and must glide in; a short sound starts at rest and keeps its bite.
    float _left = loops ? 0 : loudness * volume * Math.Min(1, 1 - pan), _right = loops ? 0 : loudness * volume * Math.Min(1, 1 + pan);
    bool _isStopping;

    public bool IsMusic { get; init; }
    public float Volume { get; set; } = volume;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set; } = pan;
    public float Pitch { get; set; } = pitch;
    public bool IsOver { get; private set; }

    /// <summary>Ends it as soon as it has faded.</summary>
    public void Stop() => _isStopping = true;

    /// <param name="loudness">From 0 to 1, for all voices of its kind.</param>
    public void Mix(Span<float> output, float loudness)
    {
        var volume = _isStopping ? 0 : Volume * loudness;
        var (left, right) = (volume * Math.Min(1, 1 - Pan), volume * Math.Min(1, 1 + Pan));
        for (var i = 0; i < output.Length;)
        {
            if (!StayInside())
                return;
            var start = (int)_position;
            var count = Math.Min(sound.Frames - start, (int)((output.Length - i) / 2 * Pitch) + 3);
            var samples = sound.Read(start, count);
            for (; i < output.Length && (int)_position - start is var frame && frame < count; i += 2)
            {
                _left += Math.Clamp(left - _left, -GlideStep, GlideStep);
                _right += Math.Clamp(right - _right, -GlideStep, GlideStep);
                var next = Math.Min(frame + 1, count - 1);
                var share = (float)(_position - start - frame);
                output[i] += _left / short.MaxValue * (samples[2 * frame] + (samples[2 * next] - samples[2 * frame]) * share);
                output[i + 1] += _right / short.MaxValue * (samples[2 * frame + 1] + (samples[2 * next + 1] - samples[2 * frame + 1]) * share);
                _position += Pitch;
            }
        }
        if (_isStopping && _left == 0 && _right == 0)
            IsOver = true;
    }

    /// <summary>Moves on without a sound device.</summary>
    public void Skip(double seconds)
    {
        _position += seconds * Sound.Rate * Pitch;
        IsOver |= _isStopping || !StayInside();
    }

    bool StayInside()
    {
        if (_position < sound.Frames)
            return true;
        if (loops && sound.Frames > 0)
            _position %= sound.Frames;
        else
            IsOver = true;
        return !IsOver;
    }
}
