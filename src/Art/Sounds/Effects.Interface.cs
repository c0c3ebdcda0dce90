using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>A finger on a wooden button.</summary>
    public static readonly SoundRecipe Tap = new("tap", AllDay, () => new Take(.16)
        .Add(0, Thump(280, 150, .1))
        .Add(0, Marimba(587, 0), .35)
        .Add(0, Noise(.02, _ => 1500).Shape(t => 1 - t / .02), .12)) { Wanders = 1 };

    public static readonly SoundRecipe Switch = new("switch", Busy, () => new Take(.2)
        .Add(0, Thump(330, 210, .06), .7)
        .Add(.055, Marimba(523, 0), .5)) { Key = 0 };

    /// <summary>A window comes in.</summary>
    public static readonly SoundRecipe WindowOpen = new("window-open", Hushed, () => new Take(.35)
        .Add(0, Noise(.34, t => 280 + 2600 * t).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .34)), 2)))
        .Add(.16, Thump(210, 120, .16), .35)
        .Room(.15, .3));

    public static readonly SoundRecipe WindowClose = new("window-close", Hushed, () => new Take(.3)
        .Add(0, Noise(.24, t => 900 - 2400 * t).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / .24)), 2))));

    /// <summary>That doesn't work: low, round and short, as a friendly shake of the head.</summary>
    public static readonly SoundRecipe Error = new("error", Busy, () => new Take(.4)
        .Add(0, Marimba(330, 0) + Thump(200, 150, .12) * .4)
        .Add(.13, Marimba(262, 0) + Thump(170, 120, .16) * .4)
        .Room(.08, .3));

    /// <summary>A second goes by, or a wheel passes a pin.</summary>
    public static readonly SoundRecipe Tick = new("tick", -30, () => new Take(.08)
        .Add(0, Struck((1, 1, .05), (2.3, .3, .02))(620, 0)));

    public static readonly SoundRecipe Notice = new("notice", Often, () => new Take(1)
        .Add(0, Kalimba(587, 0), .8)
        .Add(.11, Kalimba(880, 0))
        .Room(.25)) { Key = 0 };

    public static readonly SoundRecipe Card = new("card", Busy, () => new Take(.24)
        .Add(0, Noise(.09, t => 1100 + 9000 * t, .8).Shape(t => Math.Sin(Math.PI * Math.Min(1, t / .09))))
        .Add(.08, Thump(240, 170, .08), .45)
        .Tone(80, 5000));
}
