namespace Engine;

partial class Instruments
{
    /// <summary>A bass drum. Where its skin is too low for a small speaker, the felt of the beater is still heard.</summary>
    public static Note Kick(double frequency, double length) => Thump(130, 55, .24) * .8 + Thump(1100, 300, .05);

    public static Note Brush(double frequency, double length) =>
        Noise(.16, t => 4200 - 8000 * t, .7, Seed(frequency)).Shape(t => Math.Min(1, t / .004) * Math.Exp(-t * 26));

    public static Note Shaker(double frequency, double length) =>
        Noise(.09, _ => 6400, .9, Seed(frequency)).Shape(t => Math.Min(1, t / .02) * Math.Exp(-t * 45));

    /// <summary>A stroke, or a roll as long as it is held.</summary>
    public static Note Snare(double frequency, double length)
    {
        var isRoll = length > .5;
        var wires = Noise(isRoll ? length : .17, _ => 2600, .6, Seed(frequency));
        return isRoll
            ? wires.Shape(t => (.35 + .65 * t / length) * (.4 + .6 * Math.Pow(Math.Sin(Math.PI * 17 * t), 2)))
            : wires.Shape(t => Math.Min(1, t / .002) * Math.Exp(-t * 24)) + Thump(330, 185, .1) * .5;
    }

    /// <summary>Four people, almost together.</summary>
    public static Note Clap(double frequency, double length) => Noise(.14, _ => 1500, 1.1, Seed(frequency))
        .Shape(t => t < .024 ? Math.Exp(-(t % .008) * 300) : Math.Exp(-(t - .024) * 34));

    /// <summary>A thimble on the ribs of a washboard.</summary>
    public static Note Washboard(double frequency, double length) => Noise(.11, t => 2200 + 9000 * t, 1.2, Seed(frequency))
        .Shape(t => (.3 + .7 * Math.Pow(Math.Sin(Math.PI * 70 * t), 2)) * Math.Sin(Math.PI * Math.Min(1, t / .11)));

    /// <summary>Steel on stone, or on steel.</summary>
    public static readonly Instrument Pickaxe = Struck((1, .5, .1), (2.4, .3, .07), (4.1, .12, .03));

    /// <summary>A clock, a taxi meter, a ratchet.</summary>
    public static readonly Instrument Clockwork = Struck((1, .7, .04), (2.3, .4, .025), (3.7, .2, .015));
}
