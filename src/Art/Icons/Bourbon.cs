using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Bourbon { get; } = Draw(canvas =>
    {
        var bottle = Path("M41 20 H59 V34 C59 42 78 44 78 60 V88 Q78 94 72 94 H28 Q22 94 22 88 V60 C22 44 41 42 41 34 Z", round: 4);
        canvas.Part(Box(38, 5, 24, 18, 5), 0xB9713A, 0x7A4018);
        canvas.Part(bottle, 0xFFC06A, 0xD8681A);
        canvas.Fill(Path("M28 62 C28 50 45 46 46 36 H50 C49 48 34 52 34 62 V86 H28 Z"), 0xFFFFFF, .45f);
        canvas.Fill(Box(27, 58, 46, 24, 4), 0xFFF6DC, 0xF3DDA6, bevel: 2);
        canvas.Fill(Star(50, 70, 10, 4.6f, round: 1), 0xD8343E, 0xA81E2A);
    });
}
