using static System.MathF;

namespace Stories;

/// <summary>A pillow that is large enough for June.</summary>
static class Pillow
{
    /// <summary>Placed for Lily, who holds it in both hands.</summary>
    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        const int levels = 11;
        Finish blue = 0x8CD0FF, white = 0xFFFFFF;
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(0, .05f, -.1f, pitch: 24, scale: .8f))
        {
            mesh.Loft([.. Enumerable.Range(0, levels).Select(i => i * PI / (levels - 1)).Select(up => (Y: -Cos(up) * .19f, Size: Pow(Sin(up) + .0001f, .42f)))
                .Select(ring => Ring.Rectangle(ring.Y, -.47f * ring.Size, .47f * ring.Size, -.35f * ring.Size, .35f * ring.Size, .14f))], [blue], Caps.Both, blue, 80);
            var edge = Ring.Rectangle(0, -.48f, .48f, -.36f, .36f, .14f);
            mesh.Tube([.. edge, edge[0]], .032f, white, sides: 8);
            foreach (var (x, z) in new[] { (0f, 0f), (-.2f, .1f), (.2f, -.1f), (.2f, .13f), (-.2f, -.13f) })
                mesh.Ball(new(x, .185f - x * x * .3f, z), new(.045f, .015f, .045f), white, 2);
        }
        return mesh.Build("pillow");
    }
}
