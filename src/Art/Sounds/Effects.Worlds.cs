using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A large ship, somewhere in the rain.</summary>
    public static readonly SoundRecipe Foghorn = new("foghorn", Rare, () => new Take(2.4)
        .Add(0, new Note(2, t =>
        {
            var sum = 0d;
            for (var n = 1; n <= 14; n++)
                sum += (Math.Sin(Math.Tau * 98 * n * t) + Math.Sin(Math.Tau * 130.8 * n * t)) / Math.Pow(n, .6);
            return sum;
        }).Shape(t => Math.Min(1, t / .16) * Math.Min(1, Math.Max(0, (2 - t) / .35))))
        .Tone(150, 2600)
        .Room(.35, .9));

    /// <summary>A whistle that stops all traffic, even forty tons of it.</summary>
    public static readonly SoundRecipe TrafficWhistle = new("traffic-whistle", Rare, () => new Take(.9)
        .Add(0, Trill(.16))
        .Add(.24, Trill(.5))
        .Tone(500, 6000)
        .Room(.2, .5));

    /// <summary>Somebody in his best suit falls into the sea.</summary>
    public static readonly SoundRecipe Splash = new("splash", Rare, () => new Take(1.6)
        .Add(0, Thump(220, 60, .3), .9)
        .Add(.03, Noise(1.2, t => 700 + 2600 * Math.Exp(-t * 5), .7, seed: 6).Shape(t => Math.Min(1, t / .02) * Math.Exp(-t * 3.6)))
        .Add(.5, Noise(.9, t => 2400 - 900 * t, 1.1, seed: 9).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .9)), 2)), .3)
        .Tone(50, 5500)
        .Room(.2, .6));

    /// <summary>The trill of a whistle with a pea in it.</summary>
    static Note Trill(double length) => new Note(length, t => Math.Sin(Math.Tau * 2093 * t + 2.2 * Math.Sin(Math.Tau * 31 * t)) * (.75 + .25 * Math.Sin(Math.Tau * 31 * t)))
        .Shape(t => Math.Min(1, t / .02) * Math.Min(1, Math.Max(0, (length - t) / .05)));
}
