using static Art.Inking;
using static Art.Shape;

namespace Game;

// The stronger feelings, which only the story stirs up.
partial class Emoji
{
    public static readonly Sprite Wow = Face(canvas =>
    {
        canvas.Eyes(5.5f, 8, 44);
        canvas.Line(Path("M24 29 Q32 22 41 27 M76 29 Q68 22 59 27"), 4.5f, Ink);
        canvas.Fill(Oval(50, 70, 9, 12), 0x7A2230);
    });

    public static readonly Sprite AngryLow = Face(canvas =>
    {
        canvas.Eyes(5, 6, 50);
        canvas.Line(Path("M23 36 L42 42 M77 36 L58 42"), 6, Ink);
        canvas.Line(Path("M36 72 Q50 63 64 72"), 6, Ink);
    });

    public static readonly Sprite AngryAir = Face(canvas =>
    {
        canvas.Line(Path("M23 31 L42 39 M77 31 L58 39 M27 49 H41 M73 49 H59"), 6, Ink);
        canvas.Line(Path("M40 72 Q50 66 60 72"), 6, Ink);
        foreach (var side in new[] { -1, 1 })
            canvas.Part(Path($"M{50 + side * 9} 59 L{50 + side * 32} 63 C{50 + side * 56} 60 {50 + side * 54} 92 {50 + side * 35} 86 C{50 + side * 24} 90 {50 + side * 20} 76 {50 + side * 9} 59 Z"),
                0xFFFFFF, 0xD5DEF0, outline: 3, bevel: 0);
    }, 0xFFB85C, 0xF5702A);

    /// <summary>With sunglasses.</summary>
    public static readonly Sprite Cool = Face(canvas =>
    {
        canvas.Fill(Path("M15 34 H85 L81 52 C76 62 60 62 55 46 H45 C40 62 24 62 19 52 Z", 3), Ink);
        canvas.Line(Path("M36 70 Q54 78 68 64"), 6, Ink);
    });

    public static readonly Sprite NoExpression = Face(canvas => canvas.Line(Path("M25 43 H42 M75 43 H58 M34 68 H66"), 6, Ink));

    public static readonly Sprite BlowingKiss = Face(canvas =>
    {
        canvas.Fill(Oval(34, 43, 5, 7), Ink);
        canvas.Line(Path("M57 45 Q65 37 74 45"), 5.5f, Ink);
        canvas.Line(Path("M47 59 C60 60 59 67 50 68 C59 69 60 76 47 77"), 5, Ink);
        canvas.Part(Path("M82 90 C56 72 70 54 82 66 C94 54 108 72 82 90 Z"), 0xFF6A7E, 0xE0203E, outline: 3.5f, bevel: 2);
    });

    public static readonly Sprite ExplodingHead = Face(canvas =>
    {
        canvas.Eyes(5.5f, 7, 56);
        canvas.Fill(Oval(50, 77, 8, 8), 0x7A2230);
        canvas.Part(Star(50, 19, 29, 17, 2, 9), 0xFF8A3C, 0xE0313E, outline: 4, bevel: 0);
        canvas.Fill(Star(50, 19, 16, 9, 1, 9), 0xFFF3B8);
    });
}
