namespace Engine;

/// <summary>A recording in the making: notes are laid over each other, then the room is added.</summary>
/// <param name="loops">What rings on beyond the end is heard at the start, so that the loop has no seam.</param>
public sealed class Take(double seconds, bool loops = false)
{
    readonly float[] _left = new float[(int)(seconds * Sound.Rate)], _right = new float[(int)(seconds * Sound.Rate)];

    public double Length => seconds;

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

    /// <summary>Puts everything into a room.</summary>
    /// <param name="wet">How much of it comes back from the walls.</param>
    /// <param name="size">1 is a hall, .4 a kitchen.</param>
    public Take Room(double wet, double size = .6)
    {
        var (left, right) = (new Room(size, 0), new Room(size, 23));
        // Basses and drums stay dry, or they would blur everything else.
        var bright = new ToneFilter();
        // A loop is heard twice: the first time fills the room with its end.
        for (var round = loops ? 0 : 1; round < 2; round++)
            for (var i = 0; i < _left.Length; i++)
            {
                var input = bright.High((_left[i] + _right[i]) / 2, 260);
                var (echoLeft, echoRight) = (left.Answer(input), right.Answer(input));
                if (round == 0)
                    continue;
                _left[i] += (float)(echoLeft * wet);
                _right[i] += (float)(echoRight * wet);
            }
        return this;
    }

    /// <summary>Dampens what lies above a frequency, and the rumble that small speakers can't play.</summary>
    public Take Tone(double low, double high)
    {
        foreach (var side in new[] { _left, _right })
        {
            var (bottom, top) = (new ToneFilter(), new ToneFilter());
            for (var round = loops ? 0 : 1; round < 2; round++)
                for (var i = 0; i < side.Length; i++)
                {
                    var sample = (float)top.Low(bottom.High(side[i], low), high);
                    if (round == 1)
                        side[i] = sample;
                }
        }
        return this;
    }

    /// <summary>Makes everything as loud as asked for, as a small speaker plays it, and bends back what would stick out.</summary>
    /// <param name="loudness">In decibels, below the loudest possible.</param>
    public Take Level(double loudness)
    {
        const float ceiling = .94f;
        var sum = 0d;
        foreach (var side in new[] { _left, _right })
        {
            var speaker = new ToneFilter();
            foreach (var sample in side)
            {
                var heard = speaker.High(sample, 180);
                sum += heard * heard;
            }
        }
        if (sum == 0)
            return this;
        var gain = (float)(Math.Pow(10, loudness / 20) / Math.Sqrt(sum / _left.Length));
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
    /// <param name="peak">The highest sample, against the loudest possible. None: as it is.</param>
    public Sound Finish(string name, double? peak = .7)
    {
        var highest = Math.Max(_left.Max(MathF.Abs), _right.Max(MathF.Abs));
        var gain = highest == 0 ? 0 : (peak / highest ?? 1) * short.MaxValue;
        var samples = new short[_left.Length * 2];
        var fade = _left.Length * .2;
        for (var i = 0; i < _left.Length; i++)
        {
            var edge = loops ? 1 : Math.Min(1, (_left.Length - 1 - i) / fade);
            samples[2 * i] = (short)(_left[i] * gain * edge);
            samples[2 * i + 1] = (short)(_right[i] * gain * edge);
        }
        return new(name, samples);
    }
}
