using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A level more for a business.</summary>
    public static readonly SoundRecipe Upgrade = new("upgrade", Busy, () => new Take(.4)
        .Add(0, Knock(330), .35)
        .Add(0, Thump(240, 130, .1), .5)
        .Add(.015, Marimba(523, 0), .6)
        .Add(.07, Marimba(784, 0), .7)
        .Room(.1, .3)) { Key = 0 };

    /// <summary>A business has earned a star.</summary>
    public static readonly SoundRecipe Star = new("star", Rare, () =>
    {
        var take = new Take(2.4).Add(0, Thump(200, 80, .25), .8);
        double[] chord = [392, 523, 659, 784, 1047];
        for (var i = 0; i < chord.Length; i++)
            take.Add(.05 + i * .075, Vibraphone(chord[i], 0), .7, (i - 2) * .2);
        return take.Add(.42, Bell(1047, 0), .35).Tone(50, 6000).Room(.3, .7);
    }) { Key = 0 };

    /// <summary>A new business stands.</summary>
    public static readonly SoundRecipe Build = new("build", Rare, () =>
    {
        var take = new Take(1.6);
        foreach (var (at, tone) in new (double, double)[] { (0, 300), (.13, 340), (.26, 300) })
            take.Add(at, Knock(tone), .8);
        return take
            .Add(.42, Thump(150, 60, .3))
            .Add(.42, Noise(.4, t => 700 - 1200 * t).Shape(t => Math.Exp(-t * 9)), .5)
            .Add(.44, Marimba(392, 0) + Marimba(523, 0) + Marimba(659, 0), .6)
            .Room(.2, .5);
    }) { Key = 0 };

    /// <summary>Something that was closed is open now.</summary>
    public static readonly SoundRecipe Unlock = new("unlock", Often, () => new Take(1)
        .Add(0, Struck((1, .6, .06), (2.7, .3, .03))(900, 0), .5)
        .Add(.09, Thump(260, 140, .12))
        .Add(.14, Kalimba(440, 0), .8)
        .Add(.23, Kalimba(659, 0), .9)
        .Room(.22, .5)) { Key = 0 };

    /// <summary>A reward is shown.</summary>
    public static readonly SoundRecipe Reward = new("reward", Rare, () => new Take(2)
        .Add(0, Vibraphone(523, 0) + Vibraphone(659, 0), .6)
        .Add(.14, Vibraphone(784, 0), .6, -.2)
        .Add(.28, Vibraphone(1047, 0), .7, .2)
        .Tone(80, 6000)
        .Room(.3, .7)) { Key = 0 };

    /// <summary>The lid of a chest creaks and falls back.</summary>
    public static readonly SoundRecipe Chest = new("chest", Rare, () => new Take(1.5)
        .Add(0, Noise(.3, t => 260 + 300 * t + 40 * Math.Sin(90 * t), 9).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .3))), .5)
        .Add(.3, Knock(180), .9)
        .Add(.36, Kalimba(523, 0) + Kalimba(784, 0), .6)
        .Room(.25, .5)) { Key = 0 };

    /// <summary>On to the next level, with the head of the highway's own tune.</summary>
    public static readonly SoundRecipe LevelUp = new("level-up", Daily, () =>
    {
        var take = new Take(3.4);
        (double At, double Tone)[] line = [(0, 659), (.24, 587), (.36, 523), (.6, 392), (.78, 784)];
        foreach (var (at, tone) in line)
            take.Add(at, Vibraphone(tone, 0), .8).Add(at, Marimba(tone / 2, 0), .5).Add(at, Thump(170, 80, .16), .4);
        return take.Add(.96, Vibraphone(1047, 0) + Vibraphone(784, 0) + Vibraphone(659, 0), .7)
            .Add(.96, Thump(140, 55, .4)).Tone(45, 6000).Room(.3, .8);
    }) { Key = 0 };

    /// <summary>A hammer on a plank.</summary>
    static Note Knock(double tone) =>
        Struck((1, .8, .09), (1.63, .4, .06), (2.9, .15, .03))(tone, 0) + Noise(.025, _ => 1800).Shape(t => 1 - t / .025) * .3;
}
