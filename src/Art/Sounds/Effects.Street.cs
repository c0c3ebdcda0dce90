using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>An engine wakes and purrs.</summary>
    public static readonly SoundRecipe Engine = new("engine", Often, () => new Take(1)
        .Add(0, new Note(1, t =>
        {
            var stroke = 15 * t + 6 * t * t;
            var beat = .75 + .25 * Math.Sin(Math.Tau * stroke / 2);
            return beat * (.5 * Math.Sin(Math.Tau * 2 * stroke) + .8 * Math.Sin(Math.Tau * 4 * stroke + .8) +
                .6 * Math.Sin(Math.Tau * 10 * stroke + .3) + .5 * Math.Sin(Math.Tau * 16 * stroke) + .5 * Math.Sin(Math.Tau * 32 * stroke) + .3 * Math.Sin(Math.Tau * 44 * stroke));
        }).Shape(t => Math.Min(1, t / .06) * Math.Min(1, (1 - t) / .4)))
        .Add(0, Noise(1, _ => 500, 1.5).Shape(t => Math.Min(1, t / .1) * (1 - t)), .4)
        .Tone(80, 2500));

    /// <summary>A small car says hello.</summary>
    public static readonly SoundRecipe Horn = new("horn", Often, () => new Take(.5)
        .Add(0, Beep(.1))
        .Add(.16, Beep(.2))
        .Tone(150, 2200)
        .Room(.15, .6));

    /// <summary>A shop door with a bell above it.</summary>
    public static readonly SoundRecipe Door = new("door", Often, () => new Take(1)
        .Add(0, Noise(.16, t => 300 + 500 * t).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .16))), .35)
        .Add(.06, Bell(1175, 0), .32, .2)
        .Add(.17, Bell(1047, 0), .25, .2)
        .Add(.3, Knock(150), .7)
        .Tone(60, 5000)
        .Room(.2, .4)) { Key = 0 };

    /// <summary>A car drives by, or a flight begins.</summary>
    public static readonly SoundRecipe Whoosh = new("whoosh", Often, () => new Take(.7)
        .Add(0, Noise(.6, t => 220 + 1500 * Math.Sin(Math.PI * Math.Min(1, t / .6)), 1.2)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .6)), 2)))
        .Tone(80, 4000));

    /// <summary>A short splash from a hose.</summary>
    public static readonly SoundRecipe Water = new("water", Often, () => new Take(1)
        .Add(0, Noise(1, t => 1300 + 500 * Math.Sin(5 * t), .6, seed: 3).Shape(t => Math.Pow(Math.Sin(Math.PI * t), .7)))
        .Tone(200, 4000));

    static Note Beep(double length) => new Note(length + .03, t =>
    {
        var sum = 0d;
        for (var n = 1; n <= 5; n++)
            sum += (Math.Sin(Math.Tau * 349 * n * t) + Math.Sin(Math.Tau * 440 * n * t)) / n;
        return sum;
    }).Shape(t => Math.Min(1, t / .012) * Math.Min(1, Math.Max(0, (length + .03 - t) / .03)));
}
