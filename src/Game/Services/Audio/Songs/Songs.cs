using Engine;
using static Engine.Instruments;

namespace Game;

/// <summary>The music of the game, to be looped: one song for each place, and a theme for everybody with a story.</summary>
public static partial class Songs
{
    static Note Kick(double frequency, double length) => Thump(130, 48, .28);
    static Note Brush(double frequency, double length) => Noise(.12, _ => 3200, .7, 5).Shape(t => Math.Min(1, t / .008) * Math.Exp(-t * 40));
    static Note Shaker(double frequency, double length) => Noise(.07, _ => 4200, .8, 7).Shape(t => Math.Min(1, t / .02) * Math.Exp(-t * 60));

    /// <summary>Somebody whistles who has nowhere to be.</summary>
    static Note Whistle(double frequency, double length) => new Note(length + .14, t =>
    {
        var waver = 1.1 * Math.Min(1, t * 1.6) * Math.Sin(Math.Tau * 5.3 * t);
        return Math.Sin(Math.Tau * frequency * t + waver) + .07 * Math.Sin(2 * (Math.Tau * frequency * t + waver));
    }).Shape(t => Math.Min(1, t / .07) * Math.Min(1, (length + .14 - t) / .14));

    /// <summary>Plays the same bars again.</summary>
    static string Times(this string bars, int count) => string.Join(' ', Enumerable.Repeat(bars, count));
}
