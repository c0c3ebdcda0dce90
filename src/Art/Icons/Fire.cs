using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Fire { get; } = Draw(canvas =>
    {
        canvas.Part(Path("M52 4 C58 24 84 36 84 62 C84 82 70 95 50 95 C30 95 16 82 16 62 C16 48 24 40 30 28 C34 36 38 40 42 40 C46 28 44 16 52 4 Z"),
            0xFFB03A, 0xE8402A, bevel: 4);
        canvas.Fill(Path("M51 46 C56 58 68 62 68 75 C68 86 60 91 50 91 C40 91 33 85 33 75 C33 66 46 60 51 46 Z"), 0xFFF3A0, 0xFFC62E);
    });
}
