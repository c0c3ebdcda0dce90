using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The board, in two halves that fold onto each other like a box.</summary>
static class BoardModel
{
    /// <summary>The height of the board's plate, on which the stops stand.</summary>
    public const float Height = .42f;

    const float Across = 5.1f, Deep = 5.8f;

    static readonly MeshShelf<string> Meshes = new();
    static readonly Finish Blue = Satin(0x2E5FD4), Cream = 0xFFF0CC;

    /// <summary>The right half. Turned round, it is also the left one.</summary>
    public static MeshRenderer Half() => new()
    {
        Material = SignPainter.Material,
        Mesh = Meshes.Get("half", () => Toys.Build("half board", mesh =>
        {
            mesh.Loft([Half(0, 0, 1.5f), Half(Height - .12f, 0, 1.5f), Half(Height, .12f, 1.38f)], [Blue], Caps.Both, Cream);
            Band(mesh, Half(Height + .005f, .18f, 1.4f), Half(Height + .005f, 1.98f, .7f), 0xFFFFFF);
            Band(mesh, Half(Height + .01f, .26f, 1.35f), Half(Height + .01f, 1.9f, .75f), 0x6A7086);
        })),
    };

    /// <summary>The lid of the folded box: a wheel, and a road that leads to it.</summary>
    public static MeshRenderer Lid() => new()
    {
        Material = SignPainter.Material,
        Mesh = Meshes.Get("lid", () => Toys.Build("lid", mesh =>
        {
            const float y = Height, middle = -2.5f;
            mesh.Slab(-4.9f, -.15f, -5.5f, 5.5f, y, .03f, 1.2f, Satin(0xE8392F), .01f);
            mesh.Slab(middle - .7f, middle + .7f, -5.3f, 5.3f, y + .03f, .03f, .1f, 0x6A7086, .01f);
            for (var z = -4.9f; z < 5; z += .9f)
                mesh.Flat(Side.Lying(new(middle, y + .07f, z), .14f, .5f), 0xFFD24A);
            mesh.Cylinder(new(middle, y + .03f, 0), 1.9f, .1f, Satin(0xFFF4DF), sides: 40);
            foreach (var color in Enum.GetValues<StopColor>())
            {
                var (sin, cos) = MathF.SinCos(((int)color + .5f) * MathF.Tau / 4);
                mesh.Cylinder(new(middle + sin * .95f, y + .12f, cos * .95f), .74f, .1f, StopPlastic.Of(color).Top, sides: 30);
            }
        })),
    };

    /// <summary>The lines of the road between its stops.</summary>
    public static MeshRenderer Lines(int stops) => new()
    {
        Material = SignPainter.Material,
        Mesh = Meshes.Get($"lines {stops}", () => Toys.Build("lines", mesh =>
        {
            for (var i = 0; i < stops; i++)
            {
                Vector3 at = BoardRoute.At(i, stops), next = BoardRoute.At(i + 1, stops);
                mesh.Flat(Side.Lying((at + next) / 2 + new Vector3(0, Height + .03f, 0), at.X == next.X ? .12f : .34f, at.X == next.X ? .34f : .12f), 0xFFD24A);
            }
        })),
    };

    public static MeshRenderer Stop(StopColor color) => new()
    {
        Material = SignPainter.Material,
        Mesh = Meshes.Get($"stop {color}", () => Toys.Build("stop", mesh =>
        {
            var plastic = StopPlastic.Of(color);
            mesh.Slab(-.84f, .84f, -.9f, .9f, 0, .3f, .42f, plastic.Side, .08f).Slab(-.72f, .72f, -.78f, .78f, .28f, .05f, .34f, plastic.Top, .03f);
        })),
    };

    /// <summary>The outline of one half, from the fold at the back around the right side to the fold in front.</summary>
    static Vector3[] Half(float height, float inset, float corner)
    {
        const int steps = 8;
        var (x, z) = (Across - inset, Deep - inset);
        var points = new Vector3[2 * steps + 4];
        (points[0], points[^1]) = (new(0, height, -z), new(0, height, z));
        for (var i = 0; i < points.Length - 2; i++)
        {
            var (quarter, step) = Math.DivRem(i, steps + 1);
            var (sin, cos) = MathF.SinCos((quarter - 1 + (float)step / steps) * MathF.PI / 2);
            points[i + 1] = new(x - corner + cos * corner, height, (quarter == 0 ? corner - z : z - corner) + sin * corner);
        }
        return points;
    }

    static void Band(MeshBuilder mesh, Vector3[] outer, Vector3[] inner, Finish finish)
    {
        for (var i = 1; i < outer.Length; i++)
            mesh.Quad(outer[i], outer[i - 1], inner[i - 1], inner[i], finish);
    }
}
