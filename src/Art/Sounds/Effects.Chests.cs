using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A knock on a wooden box, and something shifts inside.</summary>
    public static readonly SoundRecipe Box = new("box", Busy, () => new Take(.4)
        .Add(0, Knock(230))
        .Add(.1, Metal(660, 0), .2, -.2)
        .Add(.17, Metal(784, 0), .16, .25)
        .Tone(80, 5000)
        .Room(.12, .3)) { Key = 0 };

    /// <summary>A chest falls from somewhere and stands.</summary>
    public static readonly SoundRecipe ChestArrives = new("chest-arrives", Rare, () => new Take(1.7)
        .Add(0, Noise(.24, t => 1700 - 5200 * t, 1.4).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .24))), .4)
        .Add(.22, Thump(150, 52, .34))
        .Add(.23, Knock(140), .7)
        .Add(.36, Knock(170), .25)
        .Add(.4, Kalimba(523, 0) + Kalimba(659, 0) + Kalimba(784, 0), .4)
        .Tone(45, 5500)
        .Room(.28, .6)) { Key = 0 };

    /// <summary>A roll that climbs: something good is coming.</summary>
    public static readonly SoundRecipe Suspense = new("suspense", Often, () =>
    {
        var take = new Take(1);
        double[] steps = [392, 440, 523, 587, 659, 784, 880, 1047];
        for (var i = 0; i < steps.Length; i++)
            take.Add(i * .06, Marimba(steps[i], 0), .35 + i * .06, i % 2 * .3 - .15);
        return take.Tone(120, 5500).Room(.25, .5);
    }) { Key = 0 };

    /// <summary>A fingertip on a gem.</summary>
    public static readonly SoundRecipe GemTouch = new("gem-touch", Busy, () => new Take(.4)
        .Add(0, Kalimba(1047, 0), .7)
        .Add(.05, Kalimba(1319, 0), .4, .2)
        .Room(.25, .4)) { Key = 0 };

    /// <summary>A bottle of champagne, more or less.</summary>
    public static readonly SoundRecipe Thanks = new("thanks", Rare, () =>
    {
        var take = new Take(2.4)
            .Add(0, Thump(320, 150, .07))
            .Add(.02, Noise(.5, t => 2600 - 1800 * t, .8, seed: 4).Shape(t => Math.Exp(-t * 7)), .12);
        double[] line = [523, 659, 784, 1047, 1319];
        for (var i = 0; i < line.Length; i++)
            take.Add(.1 + i * .085, Vibraphone(line[i], 0) + Kalimba(line[i], 0) * .5, .55, (i - 2) * .18);
        return take.Add(.54, Vibraphone(784, 0) + Vibraphone(1047, 0), .5).Tone(60, 5500).Room(.3, .7);
    }) { Key = 0 };

    /// <summary>A brush goes over a wall, and it shines.</summary>
    public static readonly SoundRecipe Paint = new("paint", Often, () => new Take(1)
        .Add(0, Stroke(), .5, -.3)
        .Add(.2, Stroke(), .55, .3)
        .Add(.42, Bell(784, 0) + Bell(1175, 0) * .5, .4)
        .Tone(120, 5000)
        .Room(.2, .5)) { Key = 0 };

    static Note Stroke() => Noise(.2, t => 900 + 3000 * t, .9, seed: 6).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .2)), 2));
}
