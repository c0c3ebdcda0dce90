using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What everything stands on up here: a dish with a lit rim. It is long, so that it looks round from where the player is.</summary>
static class Dish
{
    /// <summary>Half the width and length of a dish, and how far its middle lies to the south of the lot's.</summary>
    const float Width = 6.4f, Length = 7.5f, Middle = .65f;

    const int Sides = 52;

    /// <summary>1 for an oval; the higher, the more of a tray.</summary>
    const float Squareness = 1.24f;

    static readonly Finish White = Satin(0xFFF8EC), Shade = Satin(0xC9D4E6), Bulb = Neon(0xFFE9A8);

    /// <param name="look">The longer it has done business, the more it shines.</param>
    public static void Build(MeshBuilder mesh, Color accent, BuildingLook look)
    {
        var floor = Color.Lerp(Color.Hex(0xD0DAEA), accent, look == BuildingLook.Renovated ? .34f : .2f);
        Finish paint = Satin(accent), trim = look == BuildingLook.Renovated ? Satin(0xFFC93A) : White;
        mesh.Loft(
            [
                Rim(-3.6f, .1f), Rim(-2.8f, .24f), Rim(-1.5f, .62f), Rim(-.8f, .95f), Rim(-.5f, 1), Rim(-.16f, 1), Rim(.06f, .985f),
                Rim(Lot.Floor, .95f),
            ],
            [Neon(0xFFC24A), Shade, Shade, Neon(0x7CF0FF), paint, trim, trim], Caps.Both, floor);
        mesh.Loft([Rim(Lot.Floor + .004f, .84f)], [floor], Caps.Top, Color.Lerp(floor, accent, .12f))
            .Loft([Rim(Lot.Floor + .008f, .87f), Rim(Lot.Floor + .008f, .835f)], [paint], Caps.None);
        if (look >= BuildingLook.Decorated)
            foreach (var point in Rim(Lot.Floor, .975f).Where((_, i) => i % 2 == 0))
                mesh.Ball(point, new(.14f, .12f, .14f), Bulb, 0);
    }

    public static void Surround(MeshBuilder mesh, Color accent)
    {
        foreach (var (inner, outer, paint) in new (float, float, Finish)[] { (1.035f, 1.06f, Satin(accent)), (1.07f, 1.12f, Satin(0xFFE0B8)) })
            mesh.Loft([Rim(-.45f, outer), Rim(-.45f, inner)], [paint], Caps.None);
    }

    /// <summary>Lines of light on an empty lot, which say how large the dish will be.</summary>
    public static void Outline(MeshBuilder mesh)
    {
        Vector3[] outer = Rim(0, .98f), inner = Rim(0, .94f);
        for (var i = 0; i < Sides; i += 2)
            mesh.Quad(outer[i], inner[i], inner[i + 1], outer[i + 1], Neon(0xDFF6FF)).Quad(outer[i + 1], inner[i + 1], inner[i], outer[i], Neon(0xDFF6FF));
    }

    /// <summary>A mark where a saucer lands.</summary>
    public static void Mark(Lot lot, Bay bay, Color accent)
    {
        const float y = Lot.Floor + .012f;
        using (lot.Mesh.At(bay.X * lot.ToRoad, 0, bay.Z))
            lot.Mesh.Loft([Ring.Circle(y, 1.3f, 28, 1.25f), Ring.Circle(y, 1.13f, 28, 1.25f)], [Satin(accent)], Caps.None)
                .Loft([Ring.Circle(y, 1.13f, 28, 1.25f)], [0xC3D0E4], Caps.Top)
                .Loft([Ring.Circle(y + .01f, .5f, 20, 1.25f), Ring.Circle(y + .01f, .4f, 20, 1.25f)], [White], Caps.None);
    }

    static Vector3[] Rim(float height, float size)
    {
        var points = new Vector3[Sides];
        for (var i = 0; i < Sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
            points[i] = new(Bulge(cos) * Width * size, height, Bulge(sin) * Length * size + Middle);
        }
        return points;

        static float Bulge(float share) => MathF.CopySign(MathF.Pow(Math.Abs(share), 1 / Squareness), share);
    }
}
