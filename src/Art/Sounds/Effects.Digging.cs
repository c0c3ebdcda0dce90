using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A pickaxe, and the rock gives way.</summary>
    public static readonly SoundRecipe RockBreaks = new("rock-breaks", Often, () => new Take(1)
        .Add(0, Struck((1, .5, .06), (2.4, .3, .04))(880, 0), .4)
        .Add(.01, Thump(140, 55, .24))
        .Add(.02, Gravel(.5, seed: 2), .7)
        .Tone(45, 4200)
        .Room(.15, .4));

    /// <summary>The rock holds, but not for long.</summary>
    public static readonly SoundRecipe RockCracks = new("rock-cracks", Busy, () => new Take(.4)
        .Add(0, Struck((1, .6, .07), (2.4, .35, .05))(760, 0), .5)
        .Add(.01, Thump(170, 90, .12), .7)
        .Add(.04, Gravel(.16, seed: 8), .35)
        .Tone(60, 4500)
        .Room(.12, .35));

    /// <summary>Something glitters in the sand.</summary>
    public static readonly SoundRecipe Find = new("find", Rare, () =>
    {
        var take = new Take(1.9).Add(0, Gravel(.2, seed: 3), .2);
        double[] glitter = [784, 1047, 1175, 1047, 1568];
        for (var i = 0; i < glitter.Length; i++)
            take.Add(.1 + i * .07, Kalimba(glitter[i], 0), .5 + .06 * i, i % 2 * .5 - .25);
        return take.Tone(100, 5500).Room(.32, .6);
    }) { Key = 0 };

    /// <summary>Silk unfolds above somebody who is glad of it.</summary>
    public static readonly SoundRecipe Parachute = new("parachute", Rare, () => new Take(1.5)
        .Add(0, Noise(.3, t => 300 + 3600 * t, 1.2).Shape(t => t / .3), .4)
        .Add(.3, Thump(260, 110, .18), .5)
        .Add(.31, Noise(1, t => 650 + 160 * Math.Sin(Math.Tau * 7 * t), 1, seed: 5).Shape(t => Math.Exp(-t * 3) * (.6 + .4 * Math.Sin(Math.Tau * 13 * t))))
        .Tone(110, 4200)
        .Room(.2, .6));

    /// <summary>Gone, in a little cloud.</summary>
    public static readonly SoundRecipe Puff = new("puff", Busy, () => new Take(.4)
        .Add(0, Thump(260, 480, .08), .5)
        .Add(.02, Noise(.4, t => 1500 - 2400 * t, .8).Shape(t => Math.Min(1, t / .015) * Math.Exp(-t * 11)), .6)
        .Tone(90, 4000)
        .Room(.15, .4));

    /// <summary>Stones that roll to a rest, each with a small tone of its own.</summary>
    static Note Gravel(double length, int seed)
    {
        var random = new Random(seed);
        var stones = Enumerable.Range(0, (int)(length * 50))
            .Select(_ => (At: length * Math.Pow(random.NextDouble(), 1.6), Tone: 350 + 900 * random.NextDouble())).ToArray();
        return new(length + .05, t =>
        {
            var sum = 0d;
            foreach (var (at, tone) in stones)
                if (t >= at && t < at + .05)
                    sum += Math.Sin(Math.Tau * tone * (t - at)) * Math.Exp(-(t - at) * 110) * (1 - .6 * at / length);
            return sum * .5;
        });
    }
}
