using SkiaSharp;
using static System.MathF;

namespace Events;

static class Salt
{
    /// <summary>Paints a ground of dried salt, in uneven pieces.</summary>
    /// <param name="size">The width of a piece.</param>
    public static void Paint(SKCanvas canvas, float width, float height, float size, uint ground, uint ridge, float thick)
    {
        canvas.Fill(Shape.Box(0, 0, width, height), ground);
        for (var row = -1; row * size * 1.5f < height + size * 2; row++)
            for (var column = -1; column * size * 1.732f < width + size * 2; column++)
            {
                float x = (column + (row & 1) * .5f) * size * 1.732f, y = row * size * 1.5f;
                using var outline = new SKPathBuilder();
                outline.AddPoly([.. Enumerable.Range(0, 6).Select(i => Corner(x + Sin(i * PI / 3) * size, y + Cos(i * PI / 3) * size))], true);
                using var piece = outline.Detach();
                canvas.Fill(piece, 0xFFFFFF, .02f + new Random(row * 71 + column * 37 + 900).NextSingle() * .07f);
                canvas.Line(piece, thick, ridge);
            }

        // Neighbouring pieces share their corners, so each corner is moved the same way for all of them.
        SKPoint Corner(float x, float y)
        {
            var random = new Random((int)Round(x / size * 7) * 73856093 ^ (int)Round(y / size * 7) * 19349663);
            return new(x + (random.NextSingle() - .5f) * size * .7f, y + (random.NextSingle() - .5f) * size * .7f);
        }
    }
}
