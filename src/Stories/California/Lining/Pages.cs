using System.Numerics;
using SkiaSharp;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>The three pages from the lining. They say without a word: the hat IS the road.</summary>
static class Pages
{
    const uint Ink = 0x2A3A8A;

    /// <summary>From left to right. The upper edges hang under two pegs, at 0.</summary>
    public static readonly IReadOnlyList<(Trinket Page, float X, float Y, float Roll)> All =
    [
        (Hang(Label, 1, .86f, 0), -1.2f, 4.02f, 3), (Hang(Equals, 1, 1.1f, 1), -.1f, 3.97f, -2), (Hang(Road, 1.2f, 1.11f, 2), 1.08f, 4.01f, 2),
    ];

    static Trinket Hang(Action<SKCanvas> paint, float wide, float high, int number) => new("page", (mesh, decals) => Page(mesh, decals, paint, wide, high, number));

    static void Page(MeshBuilder mesh, Decals decals, Action<SKCanvas> paint, float wide, float high, int number)
    {
        var print = decals.Board(wide, high, canvas =>
        {
            // Each page was drawn on paper of another size.
            var (width, height) = number switch { 0 => (86f, 74f), 1 => (92, 102), _ => (110, 102) };
            canvas.Scale(wide * 100 / width, high * 100 / height);
            paint(canvas);
        }, 2.6f);
        const int across = 8, down = 9;
        using (mesh.Soft(70))
            for (var x = 0; x < across; x++)
                for (var y = 0; y < down; y++)
                {
                    float left = x / (float)across, right = (x + 1) / (float)across, top = y / (float)down, bottom = (y + 1) / (float)down;
                    mesh.Picture(new(At(left, bottom), At(right, bottom), At(right, top), At(left, top)), print.At(left, top), print.At(right, bottom), Lamp(0xFFFFFF) with { Surface = Surface.Sign });
                }
        foreach (var side in (int[])[-1, 1])
            mesh.Box(new(side * wide * .36f, -.06f, .03f), new(.05f, .16f, .06f), Satin(number == 0 ? 0xE8392F : number == 1 ? 0xFFC62E : 0x2FA8C8), .015f);

        // A page has two folds, and moves a little in the wind.
        Vector3 At(float u, float v) => new((u - .5f) * wide, -v * high, .035f * Abs((v * 3 + 1) % 2 - 1) + .05f * v * Sin(u * 3 + number));
    }

    /// <summary>Page 1: a label that June took for the size of the hat.</summary>
    static void Label(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 86, 74), 0xFFF2D0, 0xF4DCA4);
        canvas.Line(Shape.Box(4, 4, 78, 66, 5), 1.6f, 0xD8343E, 5, 3);
        canvas.Save();
        canvas.Translate(43, 40);
        canvas.Scale(.72f);
        PaintHat(canvas);
        canvas.Restore();
    }

    static void Equals(SKCanvas canvas)
    {
        Paper(canvas, 92, 102);
        foreach (var y in new[] { 36f, 57 })
            canvas.Line(Shape.Path($"M22 {y} Q46 {y - 3} 71 {y + 1}"), 10, Ink);
        // The drawings by which both have signed.
        canvas.Fill(Shape.Path("M27 80 C22 74 14 78 12 92 C18 90 24 90 27 85 C30 90 36 90 42 92 C40 78 32 74 27 80 Z", 1), 0x4A3A34);
        canvas.Line(Shape.Oval(66, 81, 11, 4.5f), 4.6f, 0xF0A010);
        canvas.Line(Shape.Path("M70 85 L72 97 M75 84 L80 93"), 4.6f, 0xF0A010);
    }

    /// <summary>Page 3: the road from the cactus to the palm.</summary>
    static void Road(SKCanvas canvas)
    {
        Paper(canvas, 110, 102);
        using var way = Shape.Path("M20 92 C40 70 8 60 38 50 C78 40 50 30 84 16");
        canvas.Line(way, 15, 0x5A6078);
        canvas.Line(way, 2.2f, 0xFFFFFF, 6, 5);
        canvas.Line(Shape.Path("M56 88 V66 M56 80 H49 V73 M56 77 H63 V70"), 5.5f, 0x3C9A4C);
        canvas.Fill(Shape.Path("M18 44 L27 20 L36 44 Z M20 34 L27 12 L34 34 Z"), 0x2A7C5C);
        canvas.Line(Shape.Path("M92 56 Q88 46 92 36"), 4, 0x9A6A3C);
        canvas.Line(Shape.Path("M92 36 Q82 30 76 38 M92 36 Q86 26 80 27 M92 36 Q102 28 107 36 M92 36 Q97 26 104 26"), 4, 0x4CA84C);
        canvas.Fill(Shape.Circle(55, 17, 8), 0xFFB41E);
        // Half a coffee ring. The other half is on a letter.
        canvas.Line(Shape.Circle(112, 88, 15), 3.4f, 0xC89058);
    }

    static void Paper(SKCanvas canvas, float wide, float high)
    {
        canvas.Fill(Shape.Box(0, 0, wide, high), 0xFFFAEA, 0xF8E6C0);
        foreach (var y in new[] { high / 3, high * 2 / 3 })
            canvas.Fill(Shape.Box(0, y - .6f, wide, 1.2f), 0xD8B88A, .7f);
    }

    static void PaintHat(SKCanvas canvas)
    {
        canvas.Fill(Shape.Path("M-25 8 Q-26 -30 -11 -31 Q0 -24 11 -31 Q26 -30 25 8 Z", 2), 0xF4DCA8, 0xE4C07C);
        canvas.Fill(Shape.Path("M-25.500 -2 Q0 5 25.500 -2 L25 10 Q0 17 -25 10 Z"), 0x1E8C98);
        canvas.Fill(Shape.Path("M-52 4 Q-30 16 0 16 Q30 16 52 4 Q44 28 0 28 Q-44 28 -52 4 Z", 2), 0xF4DCA8, 0xE4C07C);
        canvas.Line(Shape.Path("M-25 8 Q-26 -30 -11 -31 Q0 -24 11 -31 Q26 -30 25 8 M-52 4 Q-30 16 0 16 Q30 16 52 4 Q44 28 0 28 Q-44 28 -52 4 Z"), 3.4f, Ink);
        canvas.Fill(Shape.Circle(0, 8, 3.6f), 0xFFC62E);
    }
}
