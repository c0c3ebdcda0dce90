using static Art.Shape;

namespace Events;

partial class SwampArt
{
    public static Sprite Wave { get; } = Draw(470, 70, canvas =>
    {
        var foam = Path("M6 52 C-4 30 22 18 40 32 C52 14 84 20 92 36 C130 26 160 42 200 36 S280 42 320 34 C346 32 360 20 378 22 "
            + "C388 -4 436 -4 440 20 C470 18 476 50 450 58 C330 72 120 70 6 52 Z");
        canvas.Outline(foam, 4, 0x14707A);
        canvas.Fill(foam, 0xFFFFFF, 0x9AEEE4, bevel: 3, dark: .1f);
    });

    public static Sprite Droplet { get; } = Draw(18, 26, canvas =>
        canvas.Fill(Path("M9 0 C14 9 18 12 18 17 A9 9 0 0 1 0 17 C0 12 4 9 9 0 Z"), 0xFFFFFF, 0xA8F0F0));
}
