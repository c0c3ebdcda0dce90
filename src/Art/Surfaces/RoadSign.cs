namespace Art;

partial class Surfaces
{
    public static Sprite RoadSign() => Shelf.Get(0, () => new(160, 160, (canvas, size) =>
    {
        using var plate = Shape.Box(0, 0, size.Width, size.Height, 56);
        using var line = Shape.Box(20, 20, size.Width - 40, size.Height - 40, 40);
        using var inside = Shape.Box(30, 30, size.Width - 60, size.Height - 60, 32);
        canvas.Shadow(plate, 18, 18, .5f);
        canvas.Outline(plate, 8);
        canvas.Fill(plate, 0x35B368, 0x12793F, bevel: 6, light: .5f);
        canvas.Fill(line, 0xFFFFFF, 0xE2F4E6);
        canvas.Fill(inside, 0x2FA95F, 0x147C42);
    })
    {
        Border = new(70),
        Bleed = Around(8, 18, 18),
    });

    public static Sprite Chain { get; } = new("chain", new(26, 1300, canvas =>
    {
        for (var y = 0; y <= 1300; y += 52)
        {
            using var side = Shape.Path($"M13 {y - 8} V{y + 8}");
            using var ring = Shape.Oval(13, y + 26, 8, 15);
            canvas.Line(ring, 14, Inking.Ink);
            canvas.Line(ring, 6, 0xDCE4F4);
            canvas.Line(side, 14, Inking.Ink);
            canvas.Line(side, 6, 0xB9C4DA);
        }
    }) { Bleed = new(4) });

    public static Sprite Shield { get; } = new("shield", new(100, 100, canvas =>
    {
        using var shape = Shape.Path("M12 10 Q22 16 33 9 Q42 3 50 8 Q58 3 67 9 Q78 16 88 10 L96 26 Q84 46 92 64 Q92 84 50 97 Q8 84 8 64 Q16 46 4 26 Z", round: 3);
        canvas.Shadow(shape, 4, 4, .4f);
        canvas.Outline(shape, 5);
        canvas.Fill(shape, 0xFFFFFF, 0xDFE7F5, bevel: 3);
    }) { Bleed = new(14) });
}
