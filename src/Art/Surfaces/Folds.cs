using Engine;

namespace Art;

partial class Surfaces
{
    /// <summary>The lines and folds of a road map from the glove box.</summary>
    public static Sprite Folds { get; } = new("folds", new(1224, 1212, canvas =>
    {
        for (var line = 108; line < 1200; line += 112)
            canvas.Line(Shape.Path($"M{line} 0 V1212 M0 {line} H1224"), 3, 0xB0DAD2);
        foreach (var fold in new[] { 0, 612 })
            canvas.Fill(Shape.Box(fold, 0, 306, 1212), 0xFFFFFF, .22f);
    }) { Detail = 1 });

    public static Sprite Compass { get; } = new("compass", new(220, 300, canvas =>
    {
        canvas.Line(Shape.Circle(110, 190, 74), 7, 0x1E9C94);
        canvas.Part(Shape.Star(110, 190, 108, 28, points: 4), 0xFFFFFF, 0xDCE6F8, outline: 5, bevel: 0);
        canvas.Part(Shape.Path("M110 82 L130 170 L110 190 L90 170 Z"), 0xFF6A5C, 0xD92B3A, outline: 3, bevel: 0);
        canvas.Fill(Shape.Letters("N", 110, 62, 56), 0x14706A);
    }) { Bleed = new(8), Detail = 1 });
}
