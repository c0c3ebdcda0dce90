using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Next { get; } = Draw(canvas =>
        canvas.Fill(Path("M26 18 L74 50 L26 82 Z", round: 8), 0xFFFFFF));
}
