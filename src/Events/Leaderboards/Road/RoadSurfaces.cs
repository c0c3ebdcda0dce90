using SkiaSharp;
using static Art.Inking;

namespace Events;

/// <summary>The drawings of a race: sky, road and signs.</summary>
static class RoadSurfaces
{
    /// <summary>The length after which the kerb repeats itself. Everything on the road is a multiple of it.</summary>
    public const float Piece = 74;

    public const float LaneWidth = 208;

    static readonly SpriteShelf Shelf = new();

    public static Sprite Sky { get; } = new("race sky", new(64, 600, (canvas, size) =>
    {
        using var colors = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height),
            [Tone(0x1F7BE4), Tone(0x4FB4FF), Tone(0xB8ECFF), Tone(0xFFE9C0)], [0, .38f, .8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = colors, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });

    public static Sprite Cloud { get; } = new("race cloud", new(260, 120, canvas =>
    {
        foreach (var (x, y, radius) in new[] { (50f, 74f, 34f), (98, 52, 50), (160, 60, 42), (208, 78, 28) })
            canvas.Fill(Shape.Circle(x, y, radius), 0xFFFFFF, .95f);
    }) { Detail = 1, Bleed = new(4) });

    /// <summary>A piece of road, which joins the next one without a gap.</summary>
    public static Sprite Lane(Tones road, float length) => Shelf.Get((road, length), () => new(LaneWidth, length, canvas =>
    {
        // Slightly longer than the piece, so that no seam shows.
        canvas.Fill(Shape.Box(0, -2, LaneWidth, length + 4), road.Bottom);
        canvas.Fill(Shape.Box(6, -2, 7, length + 4), 0xFFD24A);
        for (var y = 0f; y < length; y += Piece)
        {
            canvas.Fill(Shape.Box(LaneWidth - 16, y, 16, Piece / 2), 0xF0413A);
            canvas.Fill(Shape.Box(LaneWidth - 16, y + Piece / 2, 16, Piece / 2), 0xFFFFFF);
        }
    }) { Bleed = new(0, 2, 0, 2) });

    /// <summary>The chequered line at the start and at the end of a race.</summary>
    public static Sprite Checkers { get; } = new("checkers", new(1320, 30, canvas =>
    {
        canvas.Fill(Shape.Box(0, -4, 1320, 38), Ink);
        for (var i = 0; i < 24; i++)
            for (var row = 0; row < 2; row++)
                canvas.Fill(Shape.Box(i * 55 + row * 27.5f, 2 + row * 13, 27.5f, 13), 0xFFFFFF);
    }) { Bleed = new(0, 6, 0, 6) });

    /// <summary>A green board on two posts, as wide as road and cards together.</summary>
    public static Sprite Sign { get; } = new("highway sign", new(1240, 168, canvas =>
    {
        using var board = Shape.Box(0, 0, 1240, 168, 34);
        foreach (var x in new[] { 90f, 1130 })
            canvas.Part(Shape.Box(x, -30, 22, 232), 0xC9D2E2, 0x8A96AC, outline: 5);
        canvas.Shadow(board, 10, 9, .4f);
        canvas.Outline(board, 7);
        canvas.Fill(board, 0x2FB567, 0x13803F, bevel: 5);
        canvas.Line(Shape.Box(11, 11, 1218, 146, 25), 6, 0xFFFFFF);
    }) { Bleed = new(10, 40, 10, 50) });

    /// <summary>The air behind a fast car.</summary>
    public static Sprite Trail { get; } = new("trail", new(150, 420, canvas =>
    {
        using var light = SKShader.CreateLinearGradient(new(0, 0), new(0, 420), [Tone(0xFFD84A, .95f), Tone(0xFF8A1E, .6f), Tone(0xFF5A1E, 0)], [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = light };
        foreach (var x in new[] { 14f, 100 })
            canvas.DrawRoundRect(x, 0, 36, 420, 18, 18, paint);
    }) { Detail = 1 });
}
