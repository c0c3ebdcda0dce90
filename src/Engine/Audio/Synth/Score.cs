namespace Engine;

/// <summary>
/// A piece of music in text, section by section. Every part is a row of steps: <c>e2</c> plays a note, <c>e3+g3+b3</c> a chord, <c>~a4</c>
/// slides there from the note before, <c>-</c> holds it, <c>.</c> is silent. A number plays a tone of the bar's chord: 1 its root, 2 the next one
/// above it. A note with <c>!</c> is stressed and one with <c>?</c> only hinted at. Bars (<c>|</c>) are for the reader.
/// </summary>
/// <param name="swing">By how much of a step every second one comes late.</param>
public sealed class Score(double beatsPerMinute, int stepsPerBeat = 2, int beatsPerBar = 4, double swing = 0)
{
    const double HumanDelay = .006, HumanForce = .12;

    readonly Dictionary<string, (int Start, Chord[] Chords)> _sections = [];
    readonly List<(Role Role, Instrument Instrument, double Pan, string[] Steps)> _parts = [];
    int _bars;

    int BarSteps => stepsPerBeat * beatsPerBar;
    double Step => 60 / beatsPerMinute / stepsPerBeat;

    /// <summary>Adds a section to the end. All sections are named before the parts.</summary>
    /// <param name="chords">One for each bar.</param>
    public Score Section(string name, string chords)
    {
        Chord[] bars = [.. Split(chords).Select(chord => new Chord(chord))];
        _sections.Add(name, (_bars, bars));
        _bars += bars.Length;
        return this;
    }

    /// <param name="pan">From -1, left, to 1, right.</param>
    /// <param name="bars">What it plays in which sections. Bars shorter than a section start over, and where it has none, it rests.</param>
    public Score Part(Role role, Instrument instrument, double pan, params (string Sections, string Bars)[] bars)
    {
        var steps = new string[_bars * BarSteps];
        Array.Fill(steps, ".");
        foreach (var (sections, text) in bars)
            foreach (var section in sections.Split(' '))
                Write(steps, section, Split(text), role.Octave);
        _parts.Add((role, instrument, pan, steps));
        return this;
    }

    /// <summary>A part with the same bar all through its sections, and another one before what comes next.</summary>
    public Score Drum(Role role, Instrument drum, double pan, string sections, string bar, string fill) =>
        Part(role, drum, pan, [.. sections.Split(' ').Select(section =>
            (section, string.Join(' ', Enumerable.Repeat(bar, _sections[section].Chords.Length - 1).Append(fill))))]);

    /// <summary>What is heard of the place itself, from the first bar to the last.</summary>
    public Score Place(Instrument place, double pan = 0)
    {
        const int held = 4;
        _parts.Add((Role.Place, place, pan, [.. Enumerable.Range(0, _bars * BarSteps).Select(i => i % (held * BarSteps) == 0 ? "c4" : "-")]));
        return this;
    }

    /// <summary>Plays the piece once, to be looped.</summary>
    public Take Play()
    {
        var take = new Take(_bars * BarSteps * Step, loops: true);
        using var track = new Tape(take.Frames);
        foreach (var (role, instrument, pan, steps) in _parts)
        {
            track.Samples.Clear();
            Record(track, instrument, steps);
            take.Add(track, Math.Pow(10, (role.Level - Loudness.Of(track.Samples).Whole) / 20), pan);
        }
        return take;
    }

    void Write(string[] steps, string section, string[] text, int octave)
    {
        var (start, chords) = _sections[section];
        var count = chords.Length * BarSteps;
        if (count % text.Length != 0)
            throw new FormatException($"{text.Length} steps don't fit into the {count} of '{section}': {string.Join(' ', text.Take(8))}...");
        for (var i = 0; i < count; i++)
        {
            var chord = chords[i / BarSteps];
            steps[start * BarSteps + i] = string.Join('+', text[i % text.Length].Split('+').Select(tone =>
                int.TryParse(tone.TrimEnd('!', '?'), out var number) ? chord.Tone(number, octave) + tone.TrimStart([.. "0123456789"]) : tone));
        }
    }

    void Record(Tape track, Instrument instrument, string[] steps)
    {
        // The same note comes again and again. A few takes of it are enough for nobody to notice.
        const int takes = 3;
        var played = new Dictionary<(string Name, string? From, int Held, int Take), Tape>();
        var random = new Random(steps.Length);
        var (count, last) = (0, "");
        for (var i = 0; i < steps.Length; i++)
        {
            var step = steps[i];
            if (step is "." or "-")
                continue;
            var held = 1;
            while (i + held < steps.Length && steps[i + held] == "-")
                held++;
            // Nobody plays like a clock, and a strummed chord starts with its lowest string.
            var at = (i + (i % 2 == 1 ? swing : 0)) * Step + random.NextDouble() * HumanDelay;
            var force = (step[^1] switch { '!' => 1.25, '?' => .5, _ => 1 }) * (1 - random.NextDouble() * HumanForce);
            foreach (var tone in step.TrimEnd('!', '?').Split('+'))
            {
                var (name, from) = tone[0] == '~' ? (tone[1..], last) : (tone, null);
                var key = (name, from, held, count++ % takes);
                if (!played.TryGetValue(key, out var samples))
                    played.Add(key, samples = Perform(instrument, key));
                Lay(track.Samples, samples.Samples, (int)(at * Sound.Rate), (float)force);
                (at, last) = (at + .012, name);
            }
        }
        foreach (var samples in played.Values)
            samples.Dispose();
    }

    Tape Perform(Instrument instrument, (string Name, string? From, int Held, int Take) key)
    {
        // Each take is slightly out of tune. A drum sounds as if it were struck in a slightly different place.
        var frequency = Frequency(key.Name) * (1 + .0004 * (key.Take - 1));
        var note = instrument(frequency, key.Held * Step);
        if (key.From is { } from)
            note = note.SlideFrom(Frequency(from) / frequency);
        var tape = new Tape((int)(note.Length * Sound.Rate));
        var samples = tape.Samples;
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (float)note.Wave((double)i / Sound.Rate);
        return tape;
    }

    /// <summary>What rings on beyond the end is heard at the start.</summary>
    static void Lay(Span<float> track, Span<float> note, int start, float force)
    {
        for (var i = 0; i < note.Length;)
        {
            var place = (start + i) % track.Length;
            var count = Math.Min(note.Length - i, track.Length - place);
            var to = track.Slice(place, count);
            for (var k = 0; k < to.Length; k++)
                to[k] += note[i + k] * force;
            i += count;
        }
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

    static string[] Split(string text) => text.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
}
