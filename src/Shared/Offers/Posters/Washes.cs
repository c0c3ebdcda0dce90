using SkiaSharp;

namespace Shared;

/// <summary>Large areas of colour and light, for the pictures behind posters.</summary>
static class Washes
{
    /// <summary>Where the widest windows end, to the left and to the right.</summary>
    public const float West = -2 * Poster.Width, East = 4 * Poster.Width;

    /// <summary>Fills the canvas from edge to edge with colours that run into each other.</summary>
    public static void Wash(this SKCanvas canvas, float top, float bottom, params (uint Color, float At)[] stops)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(0, top), new(0, bottom), [.. stops.Select(stop => Inking.Tone(stop.Color))], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        canvas.DrawRect(West, top, East - West, bottom - top, paint);
    }

    /// <summary>Fills the whole picture like this, with all that a taller screen shows of it.</summary>
    public static void Sky(this SKCanvas canvas, params (uint Color, float At)[] stops)
    {
        canvas.Wash(-Poster.Reach, 0, (stops[0].Color, 0), (stops[0].Color, 1));
        canvas.Wash(0, Poster.Height, stops);
        canvas.Wash(Poster.Height, Poster.Height + Poster.Reach, (stops[^1].Color, 0), (stops[^1].Color, 1));
    }

    /// <summary>A soft light around a point.</summary>
    public static void Lamp(this SKCanvas canvas, float x, float y, float radius, uint color, float alpha)
    {
        using var shader = SKShader.CreateRadialGradient(
            new(x, y), radius, [Inking.Tone(color, alpha), Inking.Tone(color, alpha * .4f), Inking.Tone(color, 0)], [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        canvas.DrawRect(x - radius, y - radius, radius * 2, radius * 2, paint);
    }

    public static void Cloud(this SKCanvas canvas, float x, float y, float size, float alpha = .95f)
    {
        foreach (var (aside, up, radius) in new[] { (-90f, 8f, 44f), (-34, -20, 66), (44, -8, 54), (104, 12, 34) })
            canvas.Fill(Shape.Circle(x + aside * size, y + up * size, radius * size), 0xFFFFFF, alpha);
    }
}
