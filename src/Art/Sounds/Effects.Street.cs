using Engine;
using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>An engine at rest, to be looped: the faster the car, the higher it is played.</summary>
    public static readonly SoundRecipe Engine = new("engine", .5, () =>
    {
        // Whole numbers of strokes fit into the loop, or its seam would be heard.
        const double length = 2, strokes = 30;
        var wheeze = Noise(length + .2, _ => 300, 1.5);
        return new Take(length, loops: true)
            .Add(0, new(length, t =>
            {
                var stroke = t * strokes;
                var beat = .75 + .25 * Math.Sin(Math.Tau * stroke / 2);
                return beat * (.7 * Math.Sin(Math.Tau * 2 * stroke) + .8 * Math.Sin(Math.Tau * 4 * stroke + .8) +
                    .5 * Math.Sin(Math.Tau * 6 * stroke + .3) + .35 * Math.Sin(Math.Tau * 10 * stroke) + .15 * Math.Sin(Math.Tau * 16 * stroke));
            }))
            .Add(0, wheeze.Shape(t => Math.Min(1, t / .2) * Math.Min(1, (length + .2 - t) / .2)), .5)
            .Tone(45, 1200);
    });

    /// <summary>A small car says hello.</summary>
    public static readonly SoundRecipe Horn = new("horn", .35, () => new Take(.5)
        .Add(0, Beep(.1))
        .Add(.16, Beep(.2))
        .Tone(150, 2200)
        .Room(.15, .6));

    /// <summary>A shop door with a bell above it.</summary>
    public static readonly SoundRecipe Door = new("door", .4, () => new Take(1.4)
        .Add(0, Noise(.16, t => 300 + 500 * t).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .16))), .35)
        .Add(.06, Bell(1175, 0), .32, .2)
        .Add(.17, Bell(988, 0), .25, .2)
        .Add(.3, Knock(150), .7)
        .Tone(60, 5000)
        .Room(.2, .4));

    /// <summary>A car drives by, or a flight begins.</summary>
    public static readonly SoundRecipe Whoosh = new("whoosh", .35, () => new Take(.7)
        .Add(0, Noise(.6, t => 220 + 1500 * Math.Sin(Math.PI * Math.Min(1, t / .6)), 1.2)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .6)), 2)))
        .Tone(80, 4000));

    /// <summary>Water from a hose, to be looped.</summary>
    public static readonly SoundRecipe Water = new("water", .3, () =>
    {
        const double length = 3, seam = .4;
        var spray = Noise(length + seam, t => 1300 + 250 * Math.Sin(Math.Tau * t / 1.5), .6, seed: 3);
        return new Take(length, loops: true)
            .Add(0, spray.Shape(t => Math.Sqrt(Math.Clamp(Math.Min(t, length + seam - t) / seam, 0, 1))))
            .Tone(200, 4000);
    });

    static Note Beep(double length) => new Note(length + .03, t =>
    {
        var sum = 0d;
        for (var n = 1; n <= 5; n++)
            sum += (Math.Sin(Math.Tau * 349 * n * t) + Math.Sin(Math.Tau * 440 * n * t)) / n;
        return sum;
    }).Shape(t => Math.Min(1, t / .012) * Math.Min(1, Math.Max(0, (length + .03 - t) / .03)));
}
