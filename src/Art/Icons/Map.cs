using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Map { get; } = Draw(canvas =>
    {
        string[] folds = ["M8 24 L36 12 V78 L8 90 Z", "M36 12 L64 24 V90 L36 78 Z", "M64 24 L92 12 V78 L64 90 Z"];
        foreach (var fold in folds)
            canvas.Outline(Path(fold));
        canvas.Fill(Path(folds[0]), 0x9BE07A, 0x5DBB52, bevel: 2.5f);
        canvas.Fill(Path(folds[1]), 0x7FCB66, 0x46A445, bevel: 2.5f);
        canvas.Fill(Path(folds[2]), 0x9BE07A, 0x5DBB52, bevel: 2.5f);
        canvas.Line(Path("M14 76 C30 50 44 74 58 60"), 5, 0xFFF6D8, 9, 6);
        canvas.Part(Path("M66 66 C54 48 47 40 47 28 C47 16 56 8 66 8 C76 8 85 16 85 28 C85 40 78 48 66 66 Z"), 0xFF6A5C, 0xD92B3A, outline: 5);
        canvas.Fill(Circle(66, 28, 8), 0xFFFFFF);
    });
}
