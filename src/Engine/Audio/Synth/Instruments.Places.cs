namespace Engine;

/// <summary>Background noises of places. They can be held for any length, and fade out while the next note fades in.</summary>
partial class Instruments
{
    const double Seam = 1.5;

    public static Note Wind(double frequency, double length)
    {
        var turn = Seed(frequency) % 7;
        return Noise(length + Seam, t => 620 + 260 * Math.Sin(.9 * t + turn) + 90 * Math.Sin(2.3 * t), 2.5, Seed(frequency))
            .Shape(t => .6 + .4 * Math.Sin(.7 * t + turn)).Remain(length);
    }

    public static Note Rain(double frequency, double length)
    {
        var drops = Noise(length + Seam, _ => 3800, 3, Seed(frequency) + 1);
        return (Noise(length + Seam, _ => 2300, .5, Seed(frequency)) + drops.Shape(t => 2 * Math.Pow(Math.Abs(Math.Sin(31 * t) * Math.Sin(47.3 * t)), 6))).Remain(length);
    }

    /// <summary>A wave every seven seconds.</summary>
    public static Note Surf(double frequency, double length) =>
        Noise(length + Seam, t => 700 + 1300 * Wave(t), .6, Seed(frequency)).Shape(t => .25 + .75 * Wave(t)).Remain(length);

    public static Note Crickets(double frequency, double length) => new Note(length + Seam, t =>
    {
        var chirp = Math.Max(0, Math.Sin(Math.Tau * 1.1 * t)) * Math.Pow(Math.Sin(Math.PI * 23 * t), 2);
        return chirp * Math.Sin(Math.Tau * 3900 * t) + .5 * Math.Max(0, Math.Sin(Math.Tau * .83 * t)) * Math.Pow(Math.Sin(Math.PI * 27 * t), 2) * Math.Sin(Math.Tau * 3450 * t);
    }).Remain(length);

    /// <summary>A busy street from afar.</summary>
    public static Note FarTraffic(double frequency, double length) =>
        Noise(length + Seam, t => 480 + 120 * Math.Sin(1.3 * t), .8, Seed(frequency)).Shape(t => .7 + .3 * Math.Sin(.5 * t)).Remain(length);

    static double Wave(double t) => Math.Pow(Math.Sin(Math.PI * (t % 7 / 7)), 3);

    static Note Remain(this Note note, double length) =>
        note.Shape(t => Math.Sqrt(Math.Clamp(Math.Min(t, length + Seam - t) / Seam, 0, 1)));
}
