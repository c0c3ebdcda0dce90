using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A recording in the making: notes are laid over each other, then the room is added.</summary>
/// <param name="loops">What rings on beyond the end is heard at the start, so that the loop has no seam.</param>
public sealed class Take(double seconds, bool loops = false) : IDisposable
{
    /// <summary>How much of a loop's end is heard before its start, to fill rooms and filters with what rings on.</summary>
    const int Lead = 4 * Sound.Rate;

    readonly Tape _left = new((int)(seconds * Sound.Rate)), _right = new((int)(seconds * Sound.Rate));

    /// <summary>Samples for each ear.</summary>
    internal int Frames => _left.Length;

    /// <param name="pan">From -1, left, to 1, right.</param>
    public Take Add(double at, Note note, double volume = 1, double pan = 0)
    {
        var start = (int)(at * Sound.Rate);
        var (left, right) = (volume * Math.Cos((pan + 1) * Math.PI / 4), volume * Math.Sin((pan + 1) * Math.PI / 4));
        Span<float> one = _left.Samples, other = _right.Samples;
        for (int i = 0, count = (int)(note.Length * Sound.Rate); i < count; i++)
        {
            var place = start + i;
            if (place >= one.Length && !loops)
                break;
            var sample = note.Wave((double)i / Sound.Rate);
            one[place % one.Length] += (float)(sample * left);
            other[place % one.Length] += (float)(sample * right);
        }
        return this;
    }

    /// <summary>Lays a recording of the same length over it.</summary>
    internal void Add(Tape track, double volume, double pan)
    {
        Lay(_left, Math.Cos((pan + 1) * Math.PI / 4));
        Lay(_right, Math.Sin((pan + 1) * Math.PI / 4));

        void Lay(Tape ear, double share)
        {
            Span<float> from = track.Samples, to = ear.Samples;
            var gain = (float)(volume * share);
            for (var i = 0; i < to.Length; i++)
                to[i] += from[i] * gain;
        }
    }

    /// <summary>Adds echoes of everything, left and right by turns.</summary>
    /// <param name="time">Seconds between two echoes.</param>
    /// <param name="back">How much of it comes back each time.</param>
    public Take Echo(double time, double back)
    {
        var delay = (int)(time * Sound.Rate);
        var (near, far, place) = (new float[delay], new float[delay], 0);
        return Pass((left, right) =>
        {
            var (one, other) = (near[place], far[place]);
            near[place] = (float)(back * ((left + right) / 2 + other));
            far[place] = (float)(back * one);
            place = (place + 1) % delay;
            return (left + one, right + other);
        });
    }

    /// <summary>Puts everything into a room.</summary>
    /// <param name="wet">How much of it comes back from the walls.</param>
    /// <param name="size">1 is a hall, .4 a kitchen.</param>
    public Take Room(double wet, double size = .6)
    {
        var (one, other) = (new Room(size, 0), new Room(size, 23));
        // Basses and drums stay dry, or they would blur everything else.
        var bright = new ToneFilter();
        return Pass((left, right) =>
        {
            var input = bright.High((left + right) / 2, 260);
            return (left + (float)(one.Answer(input) * wet), right + (float)(other.Answer(input) * wet));
        });
    }

    /// <summary>Dampens what lies above a frequency, and the rumble that small speakers can't play.</summary>
    public Take Tone(double low, double high)
    {
        ToneFilter[] bottom = [new(), new()], top = [new(), new()];
        return Pass((left, right) => (
            (float)top[0].Low(bottom[0].High(left, low), high),
            (float)top[1].Low(bottom[1].High(right, low), high)));
    }

    /// <summary>
    /// Balances the high frequencies, so that they neither hiss nor sound muffled, and lowers basses that a small speaker can't play.
    /// </summary>
    public Take Open()
    {
        // In decibels against the whole: how loud the range from 2 to 5 kHz should be, and how much may be lost without everything below 350 Hz.
        const double clear = -12.5, lost = 1.9, least = -4, most = 12;
        var (all, middle, high) = (1e-9, 1e-9, 1e-9);
        foreach (var side in new[] { _left, _right })
        {
            var (speaker, low, top) = (new ToneFilter(), new ToneFilter(), new ToneFilter());
            foreach (var sample in side.Samples)
            {
                all += sample * sample;
                middle += Math.Pow(speaker.High(sample, 350), 2);
                high += Math.Pow(top.Low(low.High(sample, 2000), 5000), 2);
            }
        }
        var more = Gain(1.6 * (clear - 10 * Math.Log10(high / all)), least);
        var less = 1 / Gain(5 * (10 * Math.Log10(all / middle) - lost), 0);
        ToneFilter[] bass = [new(), new()], treble = [new(), new()];
        return Pass((left, right) => (Tilt(left, 0), Tilt(right, 1)));

        static double Gain(double decibels, double lowest) => Math.Pow(10, Math.Clamp(decibels, lowest, most) / 20);

        float Tilt(float sample, int ear) => (float)(sample + (more - 1) * treble[ear].High(sample, 1600) + (less - 1) * bass[ear].Low(sample, 300));
    }

    /// <summary>Makes everything as loud as asked for, and bends back what would stick out.</summary>
    /// <param name="loudness">In LUFS: of the whole if it loops, else of its loudest moment.</param>
    public Take Level(double loudness)
    {
        const float ceiling = .94f;
        var own = Loudness.Of(_left.Samples, _right.Samples);
        var gain = (float)Math.Pow(10, (loudness - (loops ? own.Whole : own.Loudest)) / 20);
        if (!float.IsFinite(gain))
            return this;
        foreach (var side in new[] { _left, _right })
            foreach (ref var sample in side.Samples)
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
        var samples = new short[Frames * 2];
        Read(0, samples);
        return new(name, samples);
    }

    /// <summary>Ends the recording, too, and writes it into a file without ever holding all of its samples.</summary>
    internal void Save(Stream file)
    {
        file.Write(WaveFile.Header(Frames));
        var part = new short[2 * Sound.Rate];
        for (var from = 0; from < Frames; from += Sound.Rate)
        {
            var samples = part.AsSpan(0, 2 * Math.Min(Sound.Rate, Frames - from));
            Read(from, samples);
            file.Write(MemoryMarshal.AsBytes(samples));
        }
    }

    public void Dispose()
    {
        _left.Dispose();
        _right.Dispose();
    }

    void Read(int from, Span<short> samples)
    {
        Span<float> left = _left.Samples, right = _right.Samples;
        var fade = Frames * .2;
        for (var i = 0; i < samples.Length / 2; i++)
        {
            var edge = loops ? 1 : Math.Min(1, (Frames - 1 - from - i) / fade);
            samples[2 * i] = (short)(Math.Clamp(left[from + i], -1, 1) * short.MaxValue * edge);
            samples[2 * i + 1] = (short)(Math.Clamp(right[from + i], -1, 1) * short.MaxValue * edge);
        }
    }

    Take Pass(Func<float, float, (float, float)> change)
    {
        Span<float> left = _left.Samples, right = _right.Samples;
        for (var i = loops ? Math.Max(0, Frames - Lead) : Frames; i < Frames; i++)
            change(left[i], right[i]);
        for (var i = 0; i < Frames; i++)
            (left[i], right[i]) = change(left[i], right[i]);
        return this;
    }
}
