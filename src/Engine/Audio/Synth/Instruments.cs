namespace Engine;

/// <summary>Plays a note of a frequency, held for some seconds.</summary>
public delegate Note Instrument(double frequency, double length);

/// <summary>The sounds that effects and songs are made of.</summary>
public static partial class Instruments
{
    /// <summary>A string that is plucked and rings on after its time.</summary>
    /// <param name="brightness">From 0, a thumb on nylon, to 1, a pick on steel.</param>
    /// <param name="ring">Seconds until it has all but died away.</param>
    public static Instrument String(double brightness = .4, double ring = 2.5) => (frequency, length) =>
    {
        var period = Sound.Rate / frequency;
        var line = new double[(int)(period - .5)];
        // The rest of the period, which is no whole number of samples, is made up for by an all-pass.
        var rest = period - .5 - line.Length;
        var (pass, lastIn, lastOut, last) = ((1 - rest) / (1 + rest), 0d, 0d, 0d);
        var random = new Random(Seed(frequency));
        var pick = new ToneFilter();
        for (var i = 0; i < line.Length; i++)
            line[i] = pick.Low(random.NextDouble() * 2 - 1, 600 + 5000 * brightness);
        // Plucked at a fifth of its length, it lacks every fifth overtone.
        var plucked = line.Select((sample, i) => sample - .9 * line[(i + line.Length / 5) % line.Length]).ToArray();
        var average = plucked.Average();
        for (var i = 0; i < line.Length; i++)
            line[i] = plucked[i] - average;
        var loss = Math.Pow(.001, period / Sound.Rate / ring);
        var place = 0;
        // Short notes ring on for a while, as players only dampen a string when its tone has faded.
        length = Math.Max(length, .35 * ring);
        return new Note(length + .25, _ =>
        {
            var sample = line[place];
            var damped = loss * (sample + last) / 2;
            last = sample;
            var tuned = pass * damped + lastIn - pass * lastOut;
            (lastIn, lastOut) = (damped, tuned);
            line[place] = tuned;
            place = (place + 1) % line.Length;
            return sample;
        }).Shape(t => Math.Min(1, t / .002) * Release(t, length, .25));
    };

    /// <summary>Something struck that rings in a few tones of its own.</summary>
    /// <param name="partials">Each tone by its frequency against the lowest, its volume, and the seconds it rings.</param>
    public static Instrument Struck(params (double Ratio, double Volume, double Ring)[] partials) => (frequency, _) =>
        new(partials.Max(partial => partial.Ring) * 1.5, t =>
        {
            var sum = 0d;
            foreach (var (ratio, volume, ring) in partials)
                sum += volume * Math.Exp(-4.6 * t / ring) * Math.Sin(Math.Tau * frequency * ratio * t);
            return sum * Math.Min(1, t / .001);
        });

    public static readonly Instrument Ukulele = String(.4, .7);
    public static readonly Instrument Banjo = String(.8, .6);
    public static readonly Instrument Harp = String(.3, 3);
    public static readonly Instrument Marimba = Struck((1, .8, .5), (3.93, .22, .12), (9.2, .05, .04));
    public static readonly Instrument Kalimba = Struck((1, .8, .9), (2.76, .12, .3), (5.4, .08, .12), (.5, .12, .2));
    public static readonly Instrument Vibraphone = Struck((1, .8, 2.2), (4, .16, .7), (10, .03, .15));
    public static readonly Instrument Bell = Struck((1, .6, 1.6), (2, .3, 1.1), (2.74, .2, .8), (5.2, .06, .35));

    public static readonly Instrument Celesta = Struck((1, .7, 1.3), (4, .2, .4), (7.2, .05, .1));
    public static readonly Instrument ToyPiano = Struck((1, .7, .8), (2.92, .3, .3), (5.9, .12, .1));

    /// <summary>A drum of sheet steel with tuned fields.</summary>
    public static readonly Instrument SteelDrum = Struck((1, .7, .8), (2, .34, .5), (3, .1, .25), (4.15, .04, .12));

    /// <summary>Each key plucks two strings.</summary>
    public static Note Harpsichord(double frequency, double length) => String(.7, 1.5)(frequency, length) + String(.6, .8)(2 * frequency, length) * .25;

    /// <summary>A soft sustained chord voice: a few strings that are not quite in tune.</summary>
    public static Note Pad(double frequency, double length)
    {
        const double attack = .35, release = .8;
        double[] detuned = [.997, 1, 1.0035];
        return new Note(length + release, t =>
        {
            var sum = 0d;
            foreach (var share in detuned)
                sum += Saw(frequency * share * t + share * 40) / detuned.Length;
            return sum;
        }).Soften(Math.Min(900, frequency * 3)).Shape(t => Math.Min(1, t / attack) * Release(t, length, release));
    }

    /// <summary>A round bass. What a small speaker can't play of it, the ear adds by itself: it only needs the overtones.</summary>
    public static Note Bass(double frequency, double length) => new Note(length + .08, t =>
    {
        var sum = .5 * Math.Sin(Math.Tau * frequency * t);
        for (var n = 2; n <= 8; n++)
            sum += .9 / n * Math.Exp(-t * (1 + n)) * Math.Sin(Math.Tau * n * frequency * t);
        return sum;
    }).Shape(t => Math.Min(1, t / .006) * Math.Exp(-t * 1.1) * Release(t, length, .08));

    /// <summary>A tone that drops at once, as a drum or a finger on a table.</summary>
    public static Note Thump(double from, double to, double length) => new(length, t =>
    {
        // The phase is the frequency added up over time.
        const double fall = .018;
        var phase = to * t + (from - to) * fall * (1 - Math.Exp(-t / fall));
        return Math.Sin(Math.Tau * phase) * Math.Exp(-5.5 * t / length) * Math.Min(1, t / .001);
    });

    /// <summary>Noise around a frequency that may move.</summary>
    public static Note Noise(double length, Func<double, double> frequency, double resonance = 1, int seed = 1)
    {
        var (random, filter) = (new Random(seed), new ToneFilter(resonance));
        return new(length, t => filter.Band(random.NextDouble() * 2 - 1, frequency(t)));
    }

    /// <summary>
    /// Notes of slightly different frequencies, as the takes of a note are, get different noise, so that no two strokes are the same.
    /// </summary>
    static int Seed(double frequency) => (int)(frequency * 1000);

    /// <summary>Fades within some seconds after a note was let go.</summary>
    static double Release(double time, double length, double seconds) =>
        time < length ? 1 : Math.Max(0, 1 - (time - length) / seconds);

    /// <summary>A saw's first overtones, which a soft sound needs, and none of those that are too high to be recorded.</summary>
    static double Saw(double phase) => SawWave[(int)((phase - Math.Floor(phase)) * SawWave.Length)];

    static readonly double[] SawWave = [.. Enumerable.Range(0, 4096).Select(i =>
        Enumerable.Range(1, 8).Sum(n => .6 * Math.Sin(Math.Tau * n * i / 4096) / n))];
}
