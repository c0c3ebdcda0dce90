using static Art.Shape;

namespace Offers;

/// <summary>Parking meters, the sign of the gem passes, small enough for a card.</summary>
static class PassIcons
{
    public static Sprite Meter { get; } = Draw("meter", 0x8FB0F0, 0x4A68B8);
    public static Sprite GoldenMeter { get; } = Draw("golden meter", 0xFFD550, 0xF08A12);

    static Sprite Draw(string name, uint top, uint bottom) => Icon.Draw(canvas =>
    {
        canvas.Part(Box(42, 74, 16, 22, 4), 0xD8E2F2, 0x8E9CBC);
        canvas.Part(Path("M17 78 V39 C17 -7 83 -7 83 39 V78 Z", round: 7), top, bottom);
        canvas.Fill(Circle(50, 37, 27), 0xFFFFFF, 0xFFF0D0, bevel: -3);
        canvas.Placed(31, 17.5f, .38f, () => canvas.Draw(Icon.Gem));
        canvas.Fill(Box(33, 68, 34, 6, 3), Inking.Ink);
    }, name);
}
