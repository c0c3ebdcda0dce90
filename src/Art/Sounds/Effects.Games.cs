using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>The lever of a slot machine goes down, and the drums begin to rattle.</summary>
    public static readonly SoundRecipe Lever = new("lever", Often, () =>
    {
        var take = new Take(1).Add(0, Latch(420)).Add(.13, Thump(160, 70, .2), .8);
        for (var i = 0; i < 22; i++)
            take.Add(.2 + i * .055, Tock(560 + i % 3 * 60), .28 * (1 - i / 30d), i % 3 * .3 - .3);
        return take.Tone(60, 4500).Room(.15, .4);
    });

    public static readonly SoundRecipe FirstDrum = Drum("first-drum", 392, -.4);
    public static readonly SoundRecipe SecondDrum = Drum("second-drum", 523, 0);
    public static readonly SoundRecipe ThirdDrum = Drum("third-drum", 659, .4);

    /// <summary>Coins pour into the tray.</summary>
    public static readonly SoundRecipe Jackpot = new("jackpot", Rare, () =>
    {
        var (take, random) = (new Take(2.4), new Random(7));
        for (var i = 0; i < 34; i++)
            take.Add(.1 + i * .05 + random.NextDouble() * .03, Metal(Scale[random.Next(Scale.Length)], 0),
                .22 + .2 * random.NextDouble(), random.NextDouble() - .5);
        return take
            .Add(0, Bell(784, 0) + Bell(1047, 0), .5)
            .Add(.22, Bell(1319, 0), .5)
            .Tone(90, 5200)
            .Room(.2, .5);
    }) { Key = 0 };

    /// <summary>One card better than the last.</summary>
    public static readonly SoundRecipe StreakUp = new("streak-up", Often, () => new Take(1)
        .Add(0, Marimba(587, 0), .7)
        .Add(.07, Marimba(784, 0), .8)
        .Add(.14, Marimba(1047, 0) + Kalimba(1047, 0), .8)
        .Room(.15, .4)) { Key = 0 };

    public static readonly SoundRecipe StreakDown = new("streak-down", Often, () => new Take(1)
        .Add(0, Marimba(440, 0), .8)
        .Add(.1, Marimba(330, 0), .8)
        .Add(.2, Marimba(262, 0) + Thump(150, 70, .25) * .5)
        .Room(.12, .4)) { Key = 0 };

    /// <summary>A new scoop on the cone.</summary>
    public static readonly SoundRecipe Sundae = new("sundae", Rare, () => new Take(1.7)
        .Add(0, Thump(360, 190, .09), .6)
        .Add(.06, Kalimba(659, 0), .6, -.2)
        .Add(.15, Kalimba(784, 0), .65)
        .Add(.24, Kalimba(1047, 0), .7, .2)
        .Add(.4, Kalimba(1319, 0) + Vibraphone(659, 0), .6)
        .Room(.28, .5)) { Key = 0 };

    /// <summary>A task of the day is done.</summary>
    public static readonly SoundRecipe Challenge = new("challenge", Rare, () => new Take(2.2)
        .Add(0, Marimba(392, 0) + Vibraphone(392, 0), .6)
        .Add(.13, Marimba(523, 0) + Vibraphone(523, 0), .6)
        .Add(.26, Vibraphone(659, 0) + Vibraphone(784, 0) + Marimba(1047, 0), .65)
        .Add(.26, Thump(150, 60, .3), .6)
        .Tone(50, 5800)
        .Room(.28, .6)) { Key = 0 };

    /// <summary>A round begins in which everything counts more.</summary>
    public static readonly SoundRecipe BonusRound = new("bonus-round", Rare, () =>
    {
        var take = new Take(2.2).Add(0, Thump(180, 60, .3), .7);
        double[] line = [392, 523, 659, 784, 659, 784, 1047];
        for (var i = 0; i < line.Length; i++)
            take.Add(i * .075, Kalimba(line[i], 0) + Marimba(line[i] / 2, 0) * .5, .6, i % 2 * .4 - .2);
        return take.Add(.56, Vibraphone(784, 0) + Vibraphone(1047, 0), .45).Tone(60, 5800).Room(.25, .6);
    }) { Key = 0 };

    static SoundRecipe Drum(string name, double tone, double pan) => new(name, Busy, () => new Take(.4)
        .Add(0, Thump(210, 90, .14), 1, pan)
        .Add(.01, Tock(tone), .6, pan)
        .Add(.03, Bell(tone, 0), .3, pan)
        .Tone(60, 5000)
        .Room(.12, .4));

    static Note Tock(double tone) => Struck((1, .8, .035), (2.6, .3, .02))(tone, 0);
}
