namespace Engine;

/// <summary>A tone or noise: how long it is heard, and its samples by the seconds since it began, asked for in order.</summary>
public readonly record struct Note(double Length, Func<double, double> Wave)
{
    /// <summary>Shapes the loudness over time.</summary>
    public Note Shape(Func<double, double> loudness)
    {
        var wave = Wave;
        return this with { Wave = t => wave(t) * loudness(t) };
    }

    /// <summary>Dampens what lies above a frequency.</summary>
    public Note Soften(double frequency)
    {
        var (wave, filter) = (Wave, new ToneFilter());
        return this with { Wave = t => filter.Low(wave(t), frequency) };
    }

    /// <summary>Begins at another tone, so much higher, and slides into its own.</summary>
    public Note SlideFrom(double ratio)
    {
        const double time = .07;
        var wave = Wave;
        return this with { Wave = t => wave(Math.Max(0, t + (ratio - 1) * time * (1 - Math.Exp(-t / time)))) };
    }

    /// <summary>Waits for some seconds.</summary>
    public Note After(double seconds)
    {
        var wave = Wave;
        return new(Length + seconds, t => t < seconds ? 0 : wave(t - seconds));
    }

    /// <summary>Both at once.</summary>
    public static Note operator +(Note a, Note b) => new(Math.Max(a.Length, b.Length),
        t => (t < a.Length ? a.Wave(t) : 0) + (t < b.Length ? b.Wave(t) : 0));

    public static Note operator *(Note note, double volume) => note.Shape(_ => volume);
}
