using System.Numerics;
using SkiaSharp;

namespace Events;

/// <summary>One half of the salesman's coat, with the arm that holds it open.</summary>
static class Coat
{
    const uint Shade = 0x2A0A30;

    static readonly MeshShelf<(Guise, CoatCut, int)> Meshes = new();
    static readonly Dictionary<Guise, Sign> Linings = [];

    public static Mesh Half(Guise guise, CoatCut cut, int side) => Meshes.Get((guise, cut, side), () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Cloth(mesh, guise, cut, side);
        Edge(along => cut.At(side, 0, along, .05f));
        Edge(along => cut.At(side, 1, along, .05f));
        Edge(along => cut.At(side, along, 1, .05f));
        Arm(mesh, guise, cut.Reach, side);
        return mesh.Build("coat");

        void Edge(Func<float, Vector3> at) => mesh.Tube([.. Enumerable.Range(0, 31).Select(i => at(i / 30f))], .1f, guise.Coat, sides: 10);
    });

    static void Cloth(MeshBuilder mesh, Guise guise, CoatCut cut, int side)
    {
        const int down = 30;
        var (across, lining) = (12 * cut.Widths, LiningOf(guise));
        var (from, size) = (lining.UpperLeft, lining.LowerRight - lining.UpperLeft);
        // A shorter coat shows only the upper part of the lining.
        size.Y *= (4.05f - cut.Hem) / (4.05f - CoatCut.Long.Hem);
        using (mesh.Soft(60))
            for (var i = 0; i < across; i++)
                for (var j = 0; j < down; j++)
                {
                    float near = (float)i / across, far = (i + 1f) / across, upper = (float)j / down, lower = (j + 1f) / down;
                    var (left, right) = side > 0 ? (near, far) : (far, near);
                    var (start, end) = (new Vector2(Width(i, left), upper), new Vector2(Width(i, right), lower));
                    mesh.Picture(new(cut.At(side, left, lower), cut.At(side, right, lower), cut.At(side, right, upper), cut.At(side, left, upper)), from + size * start, from + size * end, 0xFFFFFF);
                    mesh.Quad(Back(left, lower), Back(right, lower), Back(right, upper), Back(left, upper), guise.Coat)
                        .Quad(Back(right, lower), Back(left, lower), Back(left, upper), Back(right, upper), guise.Coat);
                }

        float Width(int column, float at) => at * cut.Widths - column / 12;
        Vector3 Back(float at, float height) => cut.At(side, at, height, .13f) - new Vector3(0, 0, .12f);
    }

    static void Arm(MeshBuilder mesh, Guise guise, float reach, int side)
    {
        mesh.Tube(Bends.Smooth(6, new(side * .7f, 4.1f, -.1f), new(side * 1.7f, 4.5f, .35f), new(side * reach * .64f, 4.72f, .75f), new(side * (reach - .62f), 4.72f, .9f)), .62f, guise.Coat, .46f, 22)
            .Tube([new(side * (reach - .67f), 4.72f, .9f), new(side * (reach - .42f), 4.7f, .92f)], .52f, guise.Cuffs, .5f, 22);
        using (mesh.At(side * (reach - .2f), 4.62f, 1.02f, roll: side * -24, scale: 1.05f))
            Raccoons.Paw(mesh);
        // The collar.
        mesh.Extrude([new(side * .15f, 4.05f), new(side * .9f, 4.6f), new(side * 1.75f, 4.1f), new(side * 1.5f, 3.2f)], .5f, .86f, guise.Coat, .1f);
    }

    static Sign LiningOf(Guise guise)
    {
        lock (Linings)
            return Linings.TryGetValue(guise, out var known) ? known : Linings[guise] = SignPainter.Paint(3.4f, 10.9f, canvas =>
            {
                guise.Lining(canvas);
                // Dark under the arm, and where the cloth falls away.
                Darken(canvas, new(0, 240), (.72f, 0), (0, 1));
                Darken(canvas, new(340, 0), (.5f, 0), (0, .22f), (0, .78f), (.35f, 1));
            }, fillsScreen: true);
    }

    static void Darken(SKCanvas canvas, SKPoint towards, params (float Alpha, float At)[] stops)
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(default, towards, [.. stops.Select(stop => Inking.Tone(Shade, stop.Alpha))], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, 340, 1090, paint);
    }
}
