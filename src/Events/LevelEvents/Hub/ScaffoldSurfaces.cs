using SkiaSharp;
using static Art.Inking;

namespace Events;

/// <summary>The drawings of the scaffold beside the road, and of its billboards.</summary>
static class ScaffoldSurfaces
{
    public const float FrameWidth = 24;

    static readonly SpriteShelf Shelf = new();

    public static Sprite Evening { get; } = new("detour evening", new(64, 640, canvas =>
        canvas.Wash(0, 640, (0x25276A, 0), (0x4A3A92, .35f), (0xA0589C, .68f), (0xFF9E70, .9f), (0x8A4A80, .93f), (0x5A3470, 1))) { Detail = 1 });

    /// <summary>The two posts behind a column of boards, as high as any window.</summary>
    public static IEnumerable<Node> Posts(float left, float width) =>
        new[] { .14f, .86f }.Select(share => new Kit().Surface(Post).Sized(Post.Size.X, Post.Size.Y).At(Corner.TopLeft, Corner.Top, left + width * share, 40).Node);

    static Sprite Post { get; } = new("scaffold", new(76, 2400, canvas =>
    {
        for (var y = 4; y < 2400; y += 84)
        {
            canvas.Line(Shape.Path($"M9 {y} L67 {y + 84} M67 {y} L9 {y + 84}"), 7, 0x44448A);
            canvas.Line(Shape.Path($"M9 {y} H67"), 9, 0x5656A2);
        }
        foreach (var x in new[] { 2f, 60 })
            canvas.Fill(Shape.Box(x, 0, 14, 2400), 0x6464B0, 0x48488A);
    }) { Detail = 1 });

    /// <summary>The sign above the scaffold, in the colours of road works.</summary>
    public static Sprite Sign { get; } = new("detour sign", new(740, 172, canvas =>
    {
        using var board = Shape.Box(0, 0, 740, 172, 34);
        using var inner = Shape.Box(20, 20, 700, 132, 20);
        canvas.Shadow(board, 12, 10, .45f);
        canvas.Outline(board, 7.5f);
        canvas.Fill(board, 0xFFD84A, 0xFFB01E);
        canvas.Save();
        canvas.ClipPath(board, SKClipOperation.Intersect, true);
        for (var x = -160; x < 760; x += 76)
            canvas.Fill(Shape.Path($"M{x} 180 L{x + 180} -8 L{x + 218} -8 L{x + 38} 180 Z"), Ink);
        canvas.Restore();
        canvas.Outline(inner, 6);
        canvas.Fill(inner, 0xFFA43A, 0xF2701E, bevel: 5);
    }) { Bleed = new(12, 12, 12, 40) });

    /// <summary>The frame of a photograph.</summary>
    public static Sprite Frame(Tones tones)
    {
        const float radius = 52;
        return Shelf.Get(tones, () => new(radius * 2 + 8, radius * 2 + 8, (canvas, size) =>
        {
            using var outer = Shape.Box(0, 0, size.Width, size.Height, radius);
            using var inner = Shape.Box(FrameWidth, FrameWidth, size.Width - 2 * FrameWidth, size.Height - 2 * FrameWidth, radius - FrameWidth);
            canvas.Save();
            canvas.ClipPath(inner, SKClipOperation.Difference, true);
            canvas.Shadow(outer, 12, 10, .45f);
            canvas.Outline(outer, 7.5f);
            canvas.Fill(outer, tones.Top, tones.Bottom, bevel: 6);
            canvas.Restore();
            canvas.Line(inner, 7, Ink);
        }) { Border = new(radius + 1, radius + 1), Bleed = new(12, 12, 12, 40) });
    }

    public static Sprite LitLamp { get; } = Lamp(true);
    public static Sprite DarkLamp { get; } = Lamp(false);

    /// <summary>Bare planks, with the torn edge of a poster beside them.</summary>
    public static Sprite Planks { get; } = new("planks", new(420, 400, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, size.Width, size.Height), 0xD8A878, 0xB07E52);
        for (var i = 1; i < 5; i++)
            canvas.Fill(Shape.Box(0, i * size.Height / 5 - 3, size.Width, 6), 0x7A5236, .8f);
        foreach (var (x, row) in new[] { (300f, 0), (150, 1), (340, 2), (210, 3), (300, 4) })
            canvas.Fill(Shape.Box(x, row * size.Height / 5, 6, size.Height / 5), 0x7A5236, .8f);
        canvas.Fill(Shape.Path($"M-6 -6 L44 -6 L30 70 L46 150 L26 230 L40 310 L24 {size.Height + 6} L-6 {size.Height + 6} Z"), 0xFFFFFF, 0xDCE2F0);
    }) { Detail = 1 });

    static Sprite Lamp(bool isLit) => new(isLit ? "lit lamp" : "dark lamp", new(96, 92, canvas =>
    {
        canvas.Part(Shape.Box(41, 30, 14, 62), 0xB8C2DA, 0x7E8AA8, outline: 5);
        if (isLit)
        {
            using var glow = SKShader.CreateRadialGradient(new(48, 44), 60, [Tone(0xFFF3B0, .9f), Tone(0xFFD24A, 0)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = glow };
            canvas.DrawCircle(48, 50, 60, paint);
        }
        canvas.Part(Shape.Oval(48, 40, 30, 10), isLit ? 0xFFFDE8u : 0x8A90A8u, isLit ? 0xFFE27Au : 0x6A7088u, outline: 5);
        canvas.Part(Shape.Path("M4 40 C6 6 90 6 92 40 Z", 6), isLit ? 0xFF6A5Au : 0x7A6A9Au, isLit ? 0xC8242Eu : 0x544A78u, outline: 6);
    }) { Bleed = new(30, 10, 30, 30) });
}
