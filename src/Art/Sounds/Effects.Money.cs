using static Engine.Instruments;

namespace Art;

partial class Effects
{
    static double[] Scale => [1047, 1175, 1319, 1568, 1760, 2093];

    /// <summary>One coin falls on others.</summary>
    public static readonly SoundRecipe Coin = new("coin", -26, () => new Take(.32)
        .Add(0, Thump(900, 500, .03), .25)
        .Add(0, Penny(1175, 0), .5)
        .Add(.045, Penny(1568, 0), .8)
        .Tone(300, 9000)
        .Room(.08, .2)) { Key = 0, Wanders = 3 };

    /// <summary>A handful of coins on their way into the purse.</summary>
    public static readonly SoundRecipe Collect = new("collect", Busy, () =>
    {
        var take = new Take(.4);
        for (var i = 0; i < 4; i++)
            take.Add(i * .045 + i % 2 * .01, Penny(Scale[i], 0), .6 + .1 * i, i % 2 == 0 ? -.25 : .25);
        return take.Tone(200, 6000).Room(.12, .3);
    }) { Key = 0, Wanders = 2 };

    /// <summary>The till opens: something was bought.</summary>
    public static readonly SoundRecipe Purchase = new("purchase", Often, () => new Take(1)
        .Add(0, Thump(180, 90, .12), .9)
        .Add(.05, Noise(.07, _ => 1300).Shape(t => 1 - t / .07), .25)
        .Add(.1, Bell(1047, 0), .6)
        .Add(.16, Metal(784, 0), .4, -.3)
        .Add(.22, Metal(1047, 0), .35, .3)
        .Tone(60, 5500)
        .Room(.18, .4)) { Key = 0 };

    public static readonly SoundRecipe Gem = new("gem", Often, () => new Take(1)
        .Add(0, Kalimba(659, 0), .6, -.2)
        .Add(.07, Kalimba(1047, 0), .7)
        .Add(.14, Kalimba(1319, 0), .8, .2)
        .Room(.3)) { Key = 0 };

    /// <summary>A thin one: its edges are heard more than its tone.</summary>
    static Note Penny(double tone, double length) => Struck((1, .5, .17), (2.41, .35, .1), (3.83, .22, .06), (5.6, .1, .03))(tone, length);

    static Note Metal(double tone, double length) => Struck((1, .7, .35), (2.41, .3, .22), (3.83, .12, .1))(tone, length);
}
