using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The parachute on which the next chest comes, in the colours of a circus tent.</summary>
static class Parachute
{
    const float Radius = 1.5f, Height = 2.5f;

    static readonly MeshShelf<string> Shelf = new();

    /// <summary>The node is where the lines meet.</summary>
    public static Node Make() => new("parachute") { new MeshRenderer { Mesh = Shelf.Get("parachute", Build), Material = SignPainter.Material, Moves = true } };

    static Mesh Build()
    {
        const int panels = 12;
        var mesh = new MeshBuilder { CloseUp = true };
        Finish red = Satin(0xE8392F), white = Satin(0xFFF4E0);
        for (var panel = 0; panel < panels; panel++)
            for (var row = 0; row < 5; row++)
                for (var half = 0; half < 2; half++)
                {
                    var (from, to) = (panel + half * .5f, panel + half * .5f + .5f);
                    var (a, b, c, d) = (At(from, row), At(to, row), At(to, row + 1), At(from, row + 1));
                    var color = panel % 2 == 0 ? red : white;
                    mesh.Quad(b, a, d, c, color).Quad(a, b, c, d, color.Shade(.7f));
                }
        for (var panel = 0; panel < panels; panel += 2)
            mesh.Tube([At(panel, 0), new(0, 0, 0)], .014f, 0xFFF4E0, sides: 4);
        return mesh.Build("parachute");

        // Each panel bulges between its seams.
        Vector3 At(float place, int row)
        {
            var (sin, cos) = MathF.SinCos(row * MathF.PI / 10);
            var bulge = place % 1 == 0 ? 1 : 1.05f;
            var (x, z) = MathF.SinCos(place * MathF.Tau / panels);
            return new(x * cos * Radius * bulge, Height + sin * Radius * .68f * bulge, z * cos * Radius * bulge);
        }
    }
}
