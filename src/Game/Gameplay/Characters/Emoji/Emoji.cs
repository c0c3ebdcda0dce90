using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Game;

/// <summary>The small faces that pop up over people and cars.</summary>
public static partial class Emoji
{
    public static readonly Sprite Satisfied = Face(canvas =>
    {
        canvas.Eyes(5, 7);
        canvas.Line(Path("M32 60 C40 74 60 74 68 60"), 6, Ink);
    });

    public static readonly Sprite Happy = Face(canvas =>
    {
        canvas.Eyes(5, 7);
        canvas.Mouth("M29 56 H71 C71 82 29 82 29 56 Z");
    });

    public static readonly Sprite InLove = Face(canvas =>
    {
        foreach (var x in new[] { 33, 67 })
            canvas.Fill(Path($"M{x} 54 C{x - 18} 42 {x - 9} 26 {x} 35 C{x + 9} 26 {x + 18} 42 {x} 54 Z"), 0xF2384E);
        canvas.Mouth("M31 60 H69 C69 82 31 82 31 60 Z");
    });

    public static readonly Sprite Laughing = Face(canvas =>
    {
        foreach (var x in new[] { 33, 67 })
            canvas.Line(Path($"M{x - 9} 46 L{x} 38 L{x + 9} 46"), 6, Ink);
        canvas.Mouth("M27 54 H73 C73 86 27 86 27 54 Z");
        canvas.Fill(Path("M16 52 C8 62 12 72 19 70 C26 68 22 58 16 52 Z"), 0x46C3E8);
    });

    public static readonly Sprite Angry = Face(canvas =>
    {
        canvas.Eyes(5, 6, 49);
        canvas.Line(Path("M22 33 L42 42"), 7, Ink);
        canvas.Line(Path("M78 33 L58 42"), 7, Ink);
        canvas.Line(Path("M33 71 C41 60 59 60 67 71"), 6, Ink);
    }, 0xFF8A5C, 0xE0313E);

    /// <summary>Rises from whoever sleeps.</summary>
    public static readonly Sprite Snore = new("snore", new Drawing(100, 100, canvas =>
        canvas.Part(Path("M20 16 H82 V35 L50 66 H82 V85 H18 V66 L50 35 H20 Z", 4), 0xFFFFFF, 0xA8D4FF)) { Bleed = new(12) });

    /// <summary>For those who liked it.</summary>
    public static readonly IReadOnlyList<Sprite> Pleased = [Satisfied, Happy, InLove, Laughing];

    static Sprite Face(Action<SKCanvas> draw, uint top = 0xFFE46A, uint bottom = 0xFFB020) => new("emoji", new Drawing(100, 100, canvas =>
    {
        canvas.Part(Circle(50, 50, 42), top, bottom);
        draw(canvas);
    }) { Bleed = new(12) });

    static void Eyes(this SKCanvas canvas, float across, float down, float y = 42)
    {
        canvas.Fill(Oval(35, y, across, down), Ink);
        canvas.Fill(Oval(65, y, across, down), Ink);
    }

    static void Mouth(this SKCanvas canvas, string outline)
    {
        canvas.Fill(Path(outline, 3), 0x7A2230);
        canvas.Fill(Oval(50, 74, 11, 5), 0xF26D7E);
    }
}
