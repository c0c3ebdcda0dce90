using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What grows out of the water.</summary>
static class SwampPlants
{
    public static readonly Prop Lily = new("lily", mesh =>
    {
        foreach (var (x, z, size) in new[] { (0f, 0f, 1f), (1.5f, .5f, .7f), (-1, 1.1f, .6f), (.5f, -1.2f, .55f) })
            mesh.Pad(x, z, size);
        for (var i = 0; i < 7; i++)
            using (mesh.At(0, SwampWater.Level + .13f, 0, turn: i * 51, pitch: -38))
                mesh.Ball(new(0, 0, -.36f), new(.15f, .08f, .36f), Satin(0xFF8AB8), 1);
        mesh.Ball(new(0, SwampWater.Level + .25f, 0), new(.16f), Lamp(0xFFE27A), 1);
    });

    public static readonly Prop Reeds = new("reeds", mesh =>
    {
        for (var i = 0; i < 9; i++)
        {
            Vector3 foot = new(MathF.Cos(i * 2.4f) * i * .14f, 0, MathF.Sin(i * 2.4f) * i * .14f), tip = foot + new Vector3(i % 3 * .2f - .2f, 1.8f + i % 4 * .35f, 0);
            mesh.Tube([foot, tip], .07f, 0x6F9A44, .03f, 3);
            if (i % 2 == 0)
                mesh.Ball(tip, new(.12f, .32f, .12f), 0x7A4A28, 0);
        }
    });

    /// <summary>A leaf that carries a frog, or somebody in a hurry.</summary>
    public static MeshBuilder Pad(this MeshBuilder mesh, float x, float z, float size)
    {
        foreach (var (share, y, finish) in new (float, float, Finish)[] { (1, .03f, 0x6FB04A), (.8f, .04f, 0x86C457) })
            using (mesh.At(x, SwampWater.Level + y, z, x * 80 + z * 50))
                mesh.Loft([Ring.Shape(0, 14, i => i == 0 ? size * .2f : size * share)], [finish], Caps.Top);
        return mesh;
    }
}
