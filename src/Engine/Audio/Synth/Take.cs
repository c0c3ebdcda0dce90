namespace Engine;

/// <summary>A recording in the making: notes are laid over each other, then the room is added.</summary>
/// <param name="loops">What rings on beyond the end is heard at the start, so that the loop has no seam.</param>
public sealed class Take(double seconds, bool loops = false)
{
    readonly float[] _left = new float[(int)(seconds * Sound.Rate)], _right = new float[(int)(seconds * Sound.Rate)];

    /// <summary>How much of a loop's end is heard before its start, to fill rooms and filters with what rings on.</summary>
    const int Lead = 4 * Sound.Rate;

    public double Length => seconds;

    /// <summary>For each ear.</summary>
    public int Samples => _left.Length;

    /// <param name="pan">From -1, left, to 1, right.</param>
    public Take Add(double at, Note note, double volume = 1, double pan = 0)
    {
        var start = (int)(at * Sound.Rate);
        var (left, right) = (volume * Math.Cos((pan + 1) * Math.PI / 4), volume * Math.Sin((pan + 1) * Math.PI / 4));
        for (int i = 0, count = (int)(note.Length * Sound.Rate); i < count; i++)
        {
            var place = start + i;
            if (place >= _left.Length && !loops)
                break;
            var sample = note.Wave((double)i / Sound.Rate);
            _left[place % _left.Length] += (float)(sample * left);
            _right[place % _left.Length] += (float)(sample * right);
        }
        return this;
    }

    /// <summary>Lays a recording of the same length over it.</summary>
    public Take Add(float[] track, double volume, double pan)
    {
        var (left, right) = ((float)(volume * Math.Cos((pan + 1) * Math.PI / 4)), (float)(volume * Math.Sin((pan + 1) * Math.PI / 4)));
        for (var i = 0; i < _left.Length; i++)
        {
            _left[i] += track[i] * left;
            _right[i] += track[i] * right;
        }
        return this;
    }

    /// <summary>Throws everything back, left and right by turns.</summary>
    /// <param name="time">Seconds between two echoes.</param>
    /// <param name="back">How much of it comes back each time.</param>
    public Take Echo(double time, double back)
    {
        var delay = (int)(time * Sound.Rate);
        var (near, far) = (new float[delay], new float[delay]);
        var place = 0;
        Pass((left, right) =>
        {
            var (one, other) = (near[place], far[place]);
            near[place] = (float)(back * ((left + right) / 2 + other));
            far[place] = (float)(back * one);
            place = (place + 1) % delay;
            return (left + one, right + other);
        });
        return this;
    }

    /// <summary>Puts everything into a room.</summary>
    /// <param name="wet">How much of it comes back from the walls.</param>
    /// <param name="size">1 is a hall, .4 a kitchen.</param>
    public Take Room(double wet, double size = .6)
    {
        var (left, right) = (new Room(size, 0), new Room(size, 23));
        // Basses and drums stay dry, or they would blur everything else.
        var bright = new ToneFilter();
        Pass((ear, other) =>
        {
            var input = bright.High((ear + other) / 2, 260);
            return (ear + (float)(left.Answer(input) * wet), other + (float)(right.Answer(input) * wet));
        });
        return this;
    }

    /// <summary>Dampens what lies above a frequency, and the rumble that small speakers can't play.</summary>
    public Take Tone(double low, double high)
    {
        ToneFilter[] bottom = [new(), new()], top = [new(), new()];
        Pass((left, right) => (
            (float)top[0].Low(bottom[0].High(left, low), high),
            (float)top[1].Low(bottom[1].High(right, low), high)));
        return this;
    }

    /// <summary>Lifts the heights of what would lie under a blanket, and lowers basses that a small speaker can't play.</summary>
    public Take Open()
    {
        // In decibels: what is missing between 2 and 5 kHz, against the whole, and how much of it is lost with everything below 350 Hz.
        const double clear = -12.5, lost = 1.9, most = 12;
        var (all, middle, high) = (1e-9, 1e-9, 1e-9);
        foreach (var side in new[] { _left, _right })
        {
            var (speaker, low, top) = (new ToneFilter(), new ToneFilter(), new ToneFilter());
            foreach (var sample in side)
            {
                all += sample * sample;
                middle += Math.Pow(speaker.High(sample, 350), 2);
                high += Math.Pow(top.Low(low.High(sample, 2000), 5000), 2);
            }
        }
        var more = Gain(1.6 * (clear - 10 * Math.Log10(high / all)));
        var less = 1 / Gain(5 * (10 * Math.Log10(all / middle) - lost));
        ToneFilter[] bass = [new(), new()], treble = [new(), new()];
        Pass((left, right) => (Tilt(left, 0), Tilt(right, 1)));
        return this;

        static double Gain(double decibels) => Math.Pow(10, Math.Clamp(decibels, 0, most) / 20);

        float Tilt(float sample, int ear) => (float)(sample + (more - 1) * treble[ear].High(sample, 1600) + (less - 1) * bass[ear].Low(sample, 300));
    }

    /// <summary>Makes everything as loud as asked for, and bends back what would stick out.</summary>
    /// <param name="loudness">In LUFS: of the whole if it loops, else of its loudest moment.</param>
    public Take Level(double loudness)
    {
        const float ceiling = .94f;
        var own = Loudness.Of(_left, _right);
        var gain = (float)Math.Pow(10, (loudness - (loops ? own.Whole : own.Loudest)) / 20);
        if (!float.IsFinite(gain))
            return this;
        foreach (var side in new[] { _left, _right })
            foreach (ref var sample in side.AsSpan())
            {
                sample *= gain;
                if (MathF.Abs(sample) > ceiling / 2)
                    sample = MathF.CopySign(ceiling / 2 * (1 + MathF.Tanh(2 * MathF.Abs(sample) / ceiling - 1)), sample);
            }
        return this;
    }

    /// <summary>Ends the recording, fading out unless it loops.</summary>
    public Sound Finish(string name)
    {
        var samples = new short[_left.Length * 2];
        var fade = _left.Length * .2;
        for (var i = 0; i < _left.Length; i++)
        {
            var edge = loops ? 1 : Math.Min(1, (_left.Length - 1 - i) / fade);
            samples[2 * i] = (short)(Math.Clamp(_left[i], -1, 1) * short.MaxValue * edge);
            samples[2 * i + 1] = (short)(Math.Clamp(_right[i], -1, 1) * short.MaxValue * edge);
        }
        return new(name, samples);
    }

    void Pass(Func<float, float, (float, float)> change)
    {
        for (var i = loops ? Math.Max(0, _left.Length - Lead) : _left.Length; i < _left.Length; i++)
            change(_left[i], _right[i]);
        for (var i = 0; i < _left.Length; i++)
            (_left[i], _right[i]) = change(_left[i], _right[i]);
    }
}
