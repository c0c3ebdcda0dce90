namespace Events;

static class BackyardIcons
{
    public static Sprite Shovel { get; } = Icon.Draw(canvas => canvas.Turned(40, 50, 50, () =>
    {
        canvas.Part(Shape.Box(45, 4, 10, 58, 3), 0xE0A25C, 0x9A5526, bevel: 3);
        canvas.Part(Shape.Path("M32 -6 H68 V10 H32 Z", 6), 0xFF6A5C, 0xC81F2E, bevel: 3);
        canvas.Part(Shape.Path("M28 52 H72 V76 C72 92 58 104 50 108 C42 104 28 92 28 76 Z", 4), 0xF4F7FC, 0x8FA2C2, bevel: 4);
        canvas.Line(Shape.Path("M50 60 V92"), 4, 0x7F91B4);
    }));
}
