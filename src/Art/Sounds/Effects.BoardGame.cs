using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A wheel of fortune gets a push.</summary>
    public static readonly SoundRecipe WheelSpin = new("wheel-spin", Often, () =>
    {
        var take = new Take(1)
            .Add(0, Noise(.5, t => 350 + 1200 * Math.Sin(Math.PI * Math.Min(1, t / .5)), 1.2).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .5))), .4);
        for (var (at, i) = (0d, 0); at < 1.2; at += .03 + .0035 * i++)
            take.Add(at, Tock(640), .4 * (1 - at / 1.6));
        return take.Tone(100, 4500).Room(.1, .3);
    });

    /// <summary>A small car jumps to the next field.</summary>
    public static readonly SoundRecipe Hop = new("hop", Busy, () => new Take(.4)
        .Add(0, Spring(.2, 240, 520), .6)
        .Add(.2, Thump(210, 110, .12), .8)
        .Add(.2, Tock(390), .3)
        .Room(.08, .3));

    /// <summary>Its end alone, for a car that is seen jumping: the thud comes with the landing.</summary>
    public static readonly SoundRecipe Landing = new("landing", Busy, () => new Take(.2)
        .Add(0, Thump(210, 110, .12), .8)
        .Add(0, Tock(390), .3)
        .Room(.08, .3));

    public static readonly SoundRecipe PointsFly = new("points-fly", Often, () =>
    {
        var take = new Take(1).Add(0, Noise(.45, t => 500 + 2500 * t, 1).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .45))), .25);
        for (var i = 0; i < 5; i++)
            take.Add(.05 + i * .06, Kalimba(Scale[i] / 2, 0), .4 + .05 * i, i * .15 - .3);
        return take.Tone(120, 5500).Room(.2, .4);
    }) { Key = 0 };

    /// <summary>A flag goes down at the side of the road.</summary>
    public static readonly SoundRecipe Checkpoint = new("checkpoint", Rare, () => new Take(1.5)
        .Add(0, Stroke(), .35)
        .Add(.1, Marimba(523, 0) + Bell(523, 0) * .5, .7)
        .Add(.22, Marimba(784, 0) + Bell(784, 0) * .5, .8)
        .Tone(80, 5500)
        .Room(.2, .5)) { Key = 0 };

    public static readonly SoundRecipe Multiplier = new("multiplier", Often, () => new Take(1)
        .Add(0, Spring(.3, 300, 900), .4)
        .Add(.24, Kalimba(880, 0) + Marimba(440, 0), .8)
        .Add(.32, Kalimba(1319, 0), .7)
        .Room(.2, .4)) { Key = 0 };

    public static readonly SoundRecipe BigReward = new("big-reward", Rare, () => new Take(2.4)
        .Add(0, Thump(160, 60, .3), .8)
        .Add(0, Vibraphone(392, 0) + Vibraphone(523, 0), .5)
        .Add(.15, Vibraphone(659, 0) + Kalimba(659, 0), .55, -.2)
        .Add(.27, Vibraphone(784, 0) + Kalimba(784, 0), .6, .2)
        .Add(.39, Bell(1047, 0), .4)
        .Tone(50, 5800)
        .Room(.3, .7)) { Key = 0 };

    /// <summary>A stretch of the road is done.</summary>
    public static readonly SoundRecipe Segment = new("segment", Rare, () =>
    {
        var take = new Take(2);
        double[] line = [392, 523, 587, 784];
        for (var i = 0; i < line.Length; i++)
            take.Add(i * .11, Marimba(line[i], 0) + Vibraphone(line[i], 0) * .6, .7);
        return take.Add(.33, Thump(150, 65, .25), .5).Tone(60, 5500).Room(.25, .5);
    }) { Key = 0 };

    /// <summary>The whole band stands up.</summary>
    public static readonly SoundRecipe GrandPrize = new("grand-prize", Daily, () =>
    {
        var take = new Take(4);
        (double At, double Tone)[] line = [(0, 523), (.12, 523), (.24, 523), (.36, 880), (.72, 784), (.9, 880), (1.08, 1047)];
        foreach (var (at, tone) in line)
            take.Add(at, Vibraphone(tone, 0) + Marimba(tone, 0) * .6, .7).Add(at, Bell(tone / 2, 0), .25).Add(at, Thump(170, 80, .15), .35);
        foreach (var (tone, pan) in new (double, double)[] { (523, -.4), (659, 0), (784, .4), (1319, 0) })
            take.Add(1.4, Vibraphone(tone, 0) + Bell(tone, 0) * .3, .5, pan);
        return take.Add(1.4, Thump(130, 45, .5)).Tone(40, 5800).Room(.32, .85);
    }) { Key = 0 };

    /// <summary>A starter that turns and turns.</summary>
    public static readonly SoundRecipe EmptyTank = new("empty-tank", Often, () =>
    {
        var take = new Take(1);
        for (var i = 0; i < 6; i++)
            take.Add(i * .13, Sputter(.12, 62 - i * 4), 1 - i * .11);
        return take.Add(.85, Thump(120, 50, .2), .3).Add(.85, Marimba(587, 0), .3).Tone(90, 2600).Room(.1, .4);
    });

    /// <summary>A small engine pulls away.</summary>
    public static readonly SoundRecipe DriveOn = new("drive-on", Often, () => new Take(.9)
        .Add(0, Sputter(.85, 70, 55))
        .Tone(90, 2400)
        .Room(.08, .4));

    static Note Spring(double length, double from, double to) => new Note(length, t =>
        Math.Sin(Math.Tau * (from * t + (to - from) * t * t / length / 2) + 1.5 * Math.Sin(Math.Tau * 26 * t))).Shape(t => Math.Sin(Math.PI * t / length));

    /// <param name="gain">How much higher it turns after a second.</param>
    static Note Sputter(double length, double strokes, double gain = 0) => new Note(length, t =>
    {
        var turn = strokes * t + gain * t * t / 2;
        return (.6 + .4 * Math.Sin(Math.Tau * turn / 2)) *
            (.7 * Math.Sin(Math.Tau * turn) + .6 * Math.Sin(Math.Tau * 2 * turn + .8) + .5 * Math.Sin(Math.Tau * 5 * turn)
                + .4 * Math.Sin(Math.Tau * 9 * turn + .4) + .2 * Math.Sin(Math.Tau * 14 * turn));
    }).Shape(t => Math.Min(1, t / .03) * Math.Min(1, (length - t) / .06));
}
