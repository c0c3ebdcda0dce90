using SkiaSharp;

namespace Events;

/// <summary>Relics as drawings: golden once they are found, and before that the shape of what is missing.</summary>
static class RelicMarks
{
    /// <summary>The side of a cell in a drawing.</summary>
    public const float Cell = 86;

    static readonly SpriteShelf Shelf = new();

    public static Sprite Of(Relic relic, bool isFound) => Shelf.Get((relic, isFound), () => new(relic.Size.X * Cell, relic.Size.Y * Cell, canvas =>
    {
        using var shape = relic.Size.Y > 1 ? Shape.Circle(Cell, Cell, Cell - 12) : Key(relic.Size.X * Cell - 8);
        if (!isFound)
        {
            canvas.Fill(shape, 0x141C40);
            canvas.Line(shape, relic.Size.Y > 1 ? 7 : 4, 0x6A7CC0, 9, 7);
            return;
        }
        canvas.Part(shape, 0xFFEC7A, 0xF59A12, outline: 6, bevel: 4);
        if (relic.Size.Y > 1)
            Gems(canvas);
        else
            canvas.Fill(Shape.Circle(relic.Size.X > 1 ? 35 : 28, 43, relic.Size.X > 1 ? 10 : 7), 0xB96A06);
    }) { Detail = 2, Bleed = new(10) });

    static SKPath Key(float end) => end > Cell
        ? Shape.Path($"M36 14 A29 29 0 0 1 64 35 H{end} V70 H{end - 13} V54 H{end - 24} V70 H{end - 37} V54 H64 A29 29 0 1 1 36 14 Z", 3)
        : Shape.Path($"M28 21 A22 22 0 0 1 49 35 H{end} V66 H{end - 11} V52 H49 A22 22 0 1 1 28 21 Z", 3);

    static void Gems(SKCanvas canvas)
    {
        canvas.Line(Shape.Circle(Cell, Cell, 54), 5, 0xD9820C);
        canvas.Part(Shape.Circle(Cell, Cell, 24), 0x8CF0B8, 0x1E9A60, outline: 4);
    }
}
