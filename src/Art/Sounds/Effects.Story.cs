using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A motorbike whose rider wants to be heard.</summary>
    public static readonly SoundRecipe Rev = new("rev", Rare, () => new Take(1.7)
        .Add(0, new Note(1.6, t =>
        {
            var strokes = 34 * t + 16 * (1 - Math.Cos(Math.PI * t / 1.6));
            return Math.Tanh(2 * Math.Sin(Math.Tau * strokes) + 1.5 * Math.Sin(Math.Tau * 3 * strokes) + Math.Sin(Math.Tau * 14 * strokes + .6));
        }).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / 1.6))))
        .Tone(100, 2600));

    public static readonly SoundRecipe Boom = new("boom", Rare, () => new Take(1.8)
        .Add(0, Thump(130, 40, .7), .8)
        .Add(0, Noise(1.2, t => 260 + 1600 * Math.Exp(-6 * t)).Shape(t => Math.Min(1, t / .01) * Math.Exp(-4.5 * t)))
        .Tone(35, 3000)
        .Room(.25, .8));

    /// <summary>Four notes that everybody on this road knows, from the speaker of a telephone. Nobody is calling.</summary>
    public static readonly SoundRecipe NobodyCalls = new("nobody-calls", Rare, () =>
    {
        var take = new Take(1.5);
        (double At, double Tone, double Length)[] line = [(0, 349, .16), (.2, 523, .16), (.4, 440, .16), (.6, 659, .6)];
        foreach (var (at, tone, length) in line)
            take.Add(at, Whistle(tone, length), .6).Add(at, Beep(2 * tone, length), .12);
        return take.Tone(500, 4500).Room(.12, .3);
    }) { Key = 0 };

    static Note Beep(double tone, double length) => new Note(length, t => Math.Sign(Math.Sin(Math.Tau * tone * t)) * .5)
        .Soften(3 * tone).Shape(t => Math.Min(1, t / .004) * Math.Min(1, (length - t) / .02));

    /// <summary>A telephone, twice.</summary>
    public static readonly SoundRecipe Ring = new("ring", Rare, () => Enumerable.Range(0, 12)
        .Aggregate(new Take(2.4), (take, strike) => take.Add(strike * .06 + strike / 6 * .3, Bell(strike % 2 == 0 ? 1319 : 1568, 0), .4))
        .Tone(300, 5000)) { Key = 0 };

    /// <summary>A police siren. It rises and falls, and everybody looks for their license.</summary>
    public static readonly SoundRecipe Siren = new("siren", Daily, () => new Take(4)
        .Add(0, new Note(4.6, t =>
        {
            // The phase of a tone between 560 and 1100 strokes a second, up and down every 1.15 seconds.
            const double rise = 1.15;
            var phase = Math.Tau * (830 * t - 270 * rise / Math.Tau * Math.Sin(Math.Tau * t / rise));
            return Math.Sin(phase) + .35 * Math.Sin(2 * phase) + .2 * Math.Sin(3 * phase);
        }).Shape(t => Math.Min(1, t / .15) * Math.Min(1, Math.Max(0, (4.6 - t) / 1.6))))
        .Tone(250, 2600)
        .Room(.35, 1));
}
