using static Art.Shape;

namespace Events;

partial class SwampArt
{
    public static Sprite Car { get; } = Draw(400, 220, canvas =>
    {
        canvas.Tube(Path("M50 124 L72 66 L94 124"), 8, 0xC3CAD8, outline: 5);
        canvas.Tube(Path("M156 110 V30 L146 18"), 9, 0xC3CAD8, outline: 5);
        canvas.Part(Path("M172 110 V38 H262 L298 110 Z", round: 16), 0xFF9A4E, 0xF0601E);
        var glass = Path("M186 98 V52 H254 L277 98 Z", round: 8);
        canvas.Fill(glass, 0xBDEBFF, 0x5FB6EE, bevel: 2);
        canvas.Shine(glass, Path("M226 50 h18 l-26 50 h-18 Z"), .5f);
        canvas.Part(Path("M36 116 H168 V102 H340 L362 118 V174 H36 Z", round: 12), 0xFF8A3C, 0xE0481E, bevel: 5);
        canvas.Fill(Box(38, 130, 322, 11), 0xFFF0D8);
        canvas.Fill(Box(190, 112, 24, 7, 3), 0x8A2A10);
        canvas.Part(Box(344, 112, 22, 26, 9), 0xFFFBD8, 0xFFE27A, outline: 4, bevel: 2);
        canvas.Part(Path("M10 164 H330 Q372 162 396 140 Q392 212 320 214 H30 Z", round: 8), 0xDCE6F8, 0x7F8FB8, bevel: 5);
        foreach (var x in new[] { 100, 280 })
        {
            canvas.Part(Circle(x, 176, 27), 0x4A5478, 0x2A3354, outline: 5);
            canvas.Part(Circle(x, 176, 12), 0xFFFFFF, 0xC3CAD8, outline: 3, bevel: 2);
        }
    });

    public static Sprite FanCage { get; } = Draw(132, 132, canvas =>
    {
        canvas.Fill(Circle(66, 66, 60), 0x1B2545, .45f);
        canvas.Tube(Circle(66, 66, 60), 8, 0xDCE6F8, outline: 5);
    });

    public static Sprite Fan { get; } = Draw(100, 100, canvas =>
    {
        for (var blade = 0; blade < 3; blade++)
            canvas.Turned(blade * 120, 50, 50, () => canvas.Part(Oval(50, 26, 12, 23), 0xFFE45C, 0xFF9F0F, outline: 4, bevel: 2));
        canvas.Part(Circle(50, 50, 9), 0xFF5A4E, 0xE01F2E, outline: 4, bevel: 2);
    });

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
