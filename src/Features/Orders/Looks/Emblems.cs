namespace Features;

/// <summary>Signs on cans, as SVG on a grid of 100.</summary>
static class Emblems
{
    public const string
        Moon = "M62 22 A30 30 0 1 0 80 66 A26 26 0 0 1 62 22 Z",
        Speaker = "M20 42 H36 L56 24 V76 L36 58 H20 Z",
        Sound = "M64 34 Q76 50 64 66 L72 72 Q90 50 72 28 Z",
        Eye = "M10 50 Q50 12 90 50 Q50 88 10 50 Z",
        Flower = "M50 14 A17 17 0 0 1 66 36 A17 17 0 0 1 84 54 A17 17 0 0 1 66 70 A17 17 0 0 1 50 88 A17 17 0 0 1 34 70 A17 17 0 0 1 16 54 A17 17 0 0 1 34 36 A17 17 0 0 1 50 14 Z",
        One = "M36 34 L52 20 H62 V82 H47 V41 L40 46 Z",
        Plaster = "M24 38 L38 24 L76 62 L62 76 Z",
        Sun = "M50 12 L59 30 L77 23 L70 41 L88 50 L70 59 L77 77 L59 70 L50 88 L41 70 L23 77 L30 59 L12 50 L30 41 L23 23 L41 30 Z",
        Leaf = "M50 88 Q14 66 24 34 Q34 22 50 12 Q66 22 76 34 Q86 66 50 88 Z",
        Lemon = "M12 50 Q22 24 50 24 Q78 24 88 50 Q78 76 50 76 Q22 76 12 50 Z",
        Up = "M50 14 L82 52 H63 V86 H37 V52 H18 Z",
        Flame = "M52 10 Q56 32 72 44 Q84 62 70 78 Q50 94 30 78 Q16 62 32 42 Q36 52 44 52 Q40 30 52 10 Z",
        Honey = "M50 12 L83 31 V69 L50 88 L17 69 V31 Z",
        Bolt = "M58 6 L24 56 H46 L40 94 L78 42 H55 Z",
        Hourglass = "M26 14 H74 L56 50 L74 86 H26 L44 50 Z",
        Question = "M28 38 Q28 14 50 14 Q74 14 74 38 Q74 50 58 58 V68 H42 V50 Q58 44 58 37 Q58 29 50 29 Q43 29 43 38 Z",
        Crown = "M18 76 V30 L35 50 L50 22 L65 50 L82 30 V76 Z",
        Drop = "M50 10 Q80 48 76 62 A26 26 0 0 1 24 62 Q20 48 50 10 Z",
        Star = "M50 10 L61 37 L91 39 L68 58 L76 88 L50 72 L24 88 L32 58 L9 39 L39 37 Z",
        Cactus = "M43 86 V62 H28 V38 H37 V53 H43 V16 H57 V60 H63 V44 H72 V69 H57 V86 Z";

    public static string Dot(float x, float y, float radius) => FormattableString.Invariant($"M{x} {y - radius} A{radius} {radius} 0 1 1 {x - .1f} {y - radius} Z");
}
