namespace Engine;

/// <summary>
/// A piece of music in text. Every part is a row of steps: <c>e2</c> plays a note, <c>e3+g3+b3</c> a chord, <c>-</c> holds it,
/// <c>.</c> is silent; a note with <c>!</c> is stressed and one with <c>?</c> only hinted at. Bars (<c>|</c>) are for the reader.
/// </summary>
/// <param name="stepsPerBeat">4 for sixteenths.</param>
public sealed class Score(double beatsPerMinute, int stepsPerBeat = 4, double swing = 0)
{
    const double HumanDelay = .006, HumanForce = .12;

    readonly List<(Instrument Instrument, string[] Steps, double Volume, double Pan)> _parts = [];

    double Step => 60 / beatsPerMinute / stepsPerBeat;

    /// <summary>A part shorter than the longest starts over.</summary>
    public Score Part(Instrument instrument, double volume, double pan, params string[] bars)
    {
        var steps = string.Join(' ', bars).Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries);
        _parts.Add((instrument, steps, volume, pan));
        return this;
    }

    /// <summary>Plays the piece once, to be looped.</summary>
    public Take Play()
    {
        var count = _parts.Max(part => part.Steps.Length);
        if (_parts.FindIndex(part => count % part.Steps.Length != 0) is >= 0 and var odd)
            throw new FormatException($"Part {odd + 1} has {_parts[odd].Steps.Length} steps and doesn't fit into {count}");
        var take = new Take(count * Step, loops: true);
        var random = new Random(count);
        foreach (var (instrument, steps, volume, pan) in _parts)
            for (var i = 0; i < count; i++)
            {
                var step = steps[i % steps.Length];
                if (step is "." or "-")
                    continue;
                var held = 1;
                while (i + held < count && steps[(i + held) % steps.Length] == "-")
                    held++;
                // Nobody plays like a clock, and a strummed chord starts with its lowest string.
                var at = (i + (i % 2 == 1 ? swing : 0)) * Step + random.NextDouble() * HumanDelay;
                var force = (step[^1] switch { '!' => 1.25, '?' => .5, _ => 1 }) * (1 - random.NextDouble() * HumanForce);
                foreach (var name in step.TrimEnd('!', '?').Split('+'))
                {
                    take.Add(at, instrument(Frequency(name), held * Step), volume * force, pan);
                    at += .012;
                }
            }
        return take;
    }

    /// <summary>The frequency of a note like <c>c4</c>, <c>f#3</c> or <c>bb2</c>.</summary>
    public static double Frequency(string name)
    {
        var tone = "c d ef g a b".IndexOf(name[0]);
        var shift = name.Length > 2 ? name[1] == '#' ? 1 : -1 : 0;
        if (tone < 0 || !char.IsAsciiDigit(name[^1]))
            throw new FormatException($"'{name}' is no note");
        return 440 * Math.Pow(2, (tone + shift - 9) / 12d + (name[^1] - '0' - 4));
    }
}
