using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A lantern, which hangs in each cell that was dug.</summary>
static class Lantern
{
    static readonly MeshShelf<string> Meshes = new();

    /// <summary>Makes a lantern at a hook. Its glass is a part of its own, which can be lit.</summary>
    public static Node Make(Vector3 hook)
    {
        var lantern = new Node("lantern")
        {
            new MeshRenderer { Mesh = Meshes.Get("frame", () => Build(mesh => mesh
                .Tube([default, new(0, -.18f, 0)], .02f, MineColors.Soot).Cylinder(new(0, -.26f, 0), .13f, .08f, 0x3A3D47, .05f, 12)
                .Cylinder(new(0, -.57f, 0), .14f, .06f, 0x3A3D47, .14f, 12))) },
            new Node("glass") { new MeshRenderer { CastsShadow = false, Mesh = Meshes.Get("glass", () => Build(mesh =>
                mesh.Cylinder(new(0, -.52f, 0), .1f, .27f, Neon(Color.White) with { Tinted = true }, .1f, 12))) } },
        };
        lantern.Transform.LocalPosition = hook;
        return lantern;
    }

    /// <param name="power">The brightness, from 0 to 1.</param>
    public static void Light(this Node lantern, float power)
    {
        Color dark = Color.Hex(0x6A5A6E), lit = Color.Hex(0xFFD87A);
        lantern.Find("glass")!.Require<MeshRenderer>().Tint = new(dark.R + (lit.R - dark.R) * power, dark.G + (lit.G - dark.G) * power, dark.B + (lit.B - dark.B) * power);
    }

    static Mesh Build(Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build("lantern");
    }
}
