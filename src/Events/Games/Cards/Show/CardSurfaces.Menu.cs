using System.Numerics;

namespace Events;

partial class CardSurfaces
{
    /// <summary>A lipstick print, as a seal on the menu.</summary>
    public static readonly Sprite Kiss = new("kiss", new Drawing(190, 130, canvas => canvas.Turned(-14, 95, 65, () =>
    {
        using var upper = Shape.Path("M10 62 C40 20 70 8 84 24 Q95 34 106 24 C120 8 150 20 180 62 C140 52 120 58 95 60 C70 58 50 52 10 62 Z");
        using var lower = Shape.Path("M14 68 C50 60 70 68 95 69 C120 68 140 60 176 68 C150 112 120 122 95 122 C70 122 40 112 14 68 Z");
        canvas.Fill(upper, 0xE0305A, .82f);
        canvas.Fill(lower, 0xE0305A, .82f);
        for (var line = 0; line < 7; line++)
            canvas.Line(Shape.Path((FormattableString)$"M{44 + line * 17} {30 + Math.Abs(line - 3) * 4} L{40 + line * 18} {112 - Math.Abs(line - 3) * 7}"), 3, 0xFFF6E0);
    })) { Bleed = new(10) });

    /// <summary>The menu: thick paper with gold edges, and a chip on it.</summary>
    public static Sprite Menu(Vector2 size) => Shelf.Get(size, () => new(size.X, size.Y, canvas =>
    {
        using var whole = Shape.Box(0, 0, size.X, size.Y, 40);
        canvas.Shadow(whole, 16, 16, .55f);
        canvas.Outline(whole, 8);
        canvas.Fill(whole, 0xFFFBEE, 0xF6E2B8, bevel: 6);
        canvas.Line(Shape.Box(24, 24, size.X - 48, size.Y - 48, 24), 7, 0xE0A83A);
        canvas.Line(Shape.Box(38, 38, size.X - 76, size.Y - 76, 16), 3, 0xE0A83A);
        canvas.Fill(Spade(110, 96, 40), 0x3A1226);
    }) { Detail = 1.2f, Bleed = new(30, 20, 30, 50) });
}
