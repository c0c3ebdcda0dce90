using Engine;
using static Engine.Instruments;

namespace Art;

/// <summary>The music of the game, to be looped: one song for each place, and a theme for everybody with a story.</summary>
public static partial class Songs
{
    /// <summary>As loud as music may be behind everything else.</summary>
    const double Loudness = -18;

    /// <param name="key">The major key whose scale it uses: effects are played in it, too.</param>
    static SoundRecipe Song(string name, string key, Func<Take> play) => new(name, null, () => play().Level(Loudness))
    {
        Key = ((int)Math.Round(12 * Math.Log2(Score.Frequency(key + 4) / Score.Frequency("c4"))) + 5) % 12 - 5,
    };

    /// <summary>The felt is heard where the skin is too low for a small speaker.</summary>
    static Note Kick(double frequency, double length) => Thump(130, 55, .24) * .8 + Thump(1100, 300, .05);
    static Note Brush(double frequency, double length) => Noise(.16, t => 4200 - 8000 * t, .7, 5).Shape(t => 2.4 * Math.Min(1, t / .004) * Math.Exp(-t * 26));
    static Note Shaker(double frequency, double length) => Noise(.09, _ => 6400, .9, 7).Shape(t => 3.5 * Math.Min(1, t / .02) * Math.Exp(-t * 45));

    /// <summary>Plays the same bars again.</summary>
    static string Times(this string bars, int count) => string.Join(' ', Enumerable.Repeat(bars, count));
}
