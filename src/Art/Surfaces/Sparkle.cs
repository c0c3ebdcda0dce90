namespace Art;

partial class Surfaces
{
    /// <summary>A four-pointed glint.</summary>
    public static Sprite Sparkle(uint color) => Shelf.Get(color, () => new(60, 60, canvas =>
    {
        using var shape = Shape.Path("M30 0 Q34 26 60 30 Q34 34 30 60 Q26 34 0 30 Q26 26 30 0 Z");
        canvas.Fill(shape, color);
    }));

    /// <summary>The jagged seal of a discount.</summary>
    public static Sprite Seal(Tones tones) => Shelf.Get(tones, () => new(154, 154, canvas =>
    {
        using var shape = Shape.Star(77, 77, 77, 63, round: 7, points: 12);
        canvas.Outline(shape, 6.5f);
        canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 3.7f);
    })
    {
        Bleed = Around(6.5f),
    });
}
