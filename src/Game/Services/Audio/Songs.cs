using Engine;
using static Engine.Instruments;

namespace Game;

/// <summary>The music of the game, to be looped.</summary>
public static partial class Songs
{
    static SoundRecipe[] Levels => [Desert, Forest, Coast];

    /// <summary>Every level has a song of its own.</summary>
    public static SoundRecipe OfLevel(int number) => Levels[number % Levels.Length];

    static Note Kick(double frequency, double length) => Thump(130, 48, .28);
    static Note Brush(double frequency, double length) => Noise(.12, _ => 3200, .7, 5).Shape(t => Math.Min(1, t / .008) * Math.Exp(-t * 40));
    static Note Shaker(double frequency, double length) => Noise(.07, _ => 4200, .8, 7).Shape(t => Math.Min(1, t / .02) * Math.Exp(-t * 60));
}
