using SkiaSharp;

namespace Stories;

/// <summary>The drawings for the showrooms of the states' models.</summary>
static class MapPapers
{
    /// <summary>Wallpapers with rows of fans.</summary>
    public static readonly Texture Marble = Fans("marble", 0x127A60, 0x348C66), Sunny = Fans("sunny", 0xC86A34, 0xD8844A);

    /// <summary>A sign that hangs from its post on two chains.</summary>
    public static readonly Sprite YardSign = new("yard sign", new Drawing(760, 240, canvas =>
    {
        foreach (var x in new[] { 110f, 650 })
        {
            canvas.Line(Shape.Path($"M{x} -90 V70"), 15, Inking.Ink);
            canvas.Line(Shape.Path($"M{x} -90 V70"), 7, 0xFFD27A, 15, 7);
        }
        using var board = Shape.Box(10, 58, 740, 172, 40);
        canvas.Shadow(board, 16, 16, .55f);
        canvas.Outline(board, 8);
        canvas.Fill(board, 0xFFE27A, 0xE88E1A, bevel: 6);
        using var face = Shape.Box(24, 72, 712, 144, 28);
        canvas.Outline(face, 4, 0x9A5A10);
        canvas.Fill(face, 0x2FC496, 0x0E7C5C);
    }) { Bleed = new(20, 100, 20, 50) });

    public static readonly Sprite GoldFrame = new("gold frame", new Drawing(430, 482, canvas =>
    {
        using var outer = Shape.Box(0, 0, 430, 482, 54);
        canvas.Shadow(outer, 20, 20, .5f);
        canvas.Outline(outer, 9);
        canvas.Fill(outer, 0xFFE27A, 0xE88E1A, bevel: 9);
        canvas.Line(Shape.Box(20, 20, 390, 442, 38), 7, 0xC0700E);
        foreach (var (x, y) in new[] { (28f, 28f), (402, 28), (28, 454), (402, 454) })
            canvas.Part(Shape.Circle(x, y, 21), 0xFFF3B0, 0xF5AC2A, 5);
    }) { Bleed = new(50) });

    public static readonly Sprite PriceTag = new("price tag", new Drawing(190, 120, canvas =>
    {
        canvas.Line(Shape.Path("M34 60 C10 20 -20 10 -34 -30"), 10, Inking.Ink);
        canvas.Line(Shape.Path("M34 60 C10 20 -20 10 -34 -30"), 5, 0xFFE9C4);
        using var tag = Shape.Path("M0 60 L40 0 H190 V120 H40 Z", 14);
        canvas.Shadow(tag, 9, 8, .45f);
        canvas.Outline(tag, 6);
        canvas.Fill(tag, 0xFFFFFF, 0xFFEFCF, bevel: 4);
        canvas.Fill(Shape.Circle(36, 60, 11), Inking.Ink);
    }) { Bleed = new(50) });

    /// <summary>A photograph's frame with a point below, which marks where its clue was found.</summary>
    public static readonly Sprite PhotoPin = new("photo pin", new Drawing(160, 224, canvas =>
    {
        using var card = Shape.Box(0, 0, 160, 173, 12).Op(Shape.Path("M62 166 H98 L80 224 Z"), SKPathOp.Union);
        canvas.Shadow(card, 9, 8, .45f);
        canvas.Outline(card, 6);
        canvas.Fill(card, 0xFFFFFF, 0xFFF3DC);
    }) { Bleed = new(24) });

    static Texture Fans(string name, uint ground, uint line) => Texture.Draw(name, 380, 380, canvas =>
    {
        canvas.Clear(Inking.Tone(ground));
        for (var row = -1; row < 5; row++)
            for (var i = -1; i < 3; i++)
            {
                float x = i * 190 + (row & 1) * 95 + 95, y = row * 95 + 95;
                canvas.Save();
                canvas.ClipRect(new(x - 95, y - 98, x + 95, y));
                for (var ring = 0; ring < 4; ring++)
                    canvas.Line(Shape.Circle(x, y, 92 - ring * 24), 4, line);
                canvas.Restore();
            }
    }, mipmaps: true, repeats: true);
}
