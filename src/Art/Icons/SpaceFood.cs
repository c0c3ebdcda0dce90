using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite SpaceFood { get; } = Draw(canvas =>
    {
        canvas.Turned(35, 50, 50, () =>
        {
            var tube = Path("M38 22 H62 L70 34 L76 86 H24 L30 34 Z", round: 3);
            canvas.Part(Box(39, 3, 22, 19, 4), 0xFF9A4A, 0xE8592F);
            canvas.Part(tube, 0xFFFFFF, 0xB8C4DE);
            canvas.Fill(Path("M29 42 H71 L75 74 H25 Z"), 0xB98AFF, 0x6E42D8, bevel: 2);
            canvas.Fill(Star(50, 59, 13, 6, round: 1), 0xFFF6C8, 0xFFD84A);
            canvas.Part(Box(21, 84, 58, 11, 3), 0xDCE6F8, 0x98A6C0, outline: 4, bevel: 2);
        });
    });
}
