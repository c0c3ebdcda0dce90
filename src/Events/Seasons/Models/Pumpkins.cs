using System.Numerics;

namespace Events;

/// <summary>Ribbed pumpkins, each a little different. Their faces look to the south and a little upwards, towards the camera.</summary>
static class Pumpkins
{
    static readonly Finish Glow = Finish.Neon(0xFFD23F), Stalk = 0x6E8F3A;

    static readonly (Vector2[] Eye, Vector2[] Mouth)[] Faces =
    [
        ([new(-.17f, -.12f), new(.17f, -.12f), new(.05f, .2f)],
            [new(-.5f, .08f), new(-.34f, -.16f), new(-.2f, -.06f), new(-.12f, -.24f), new(.06f, -.1f), new(.14f, -.26f), new(.3f, -.1f), new(.5f, .08f),
                new(.2f, .02f), new(.12f, .1f), new(-.02f, .0f), new(-.16f, .1f), new(-.24f, .02f)]),
        ([new(-.15f, 0), new(-.07f, -.16f), new(.09f, -.16f), new(.16f, 0), new(.08f, .16f), new(-.08f, .16f)],
            [new(-.2f, 0), new(-.1f, -.17f), new(.1f, -.17f), new(.2f, 0), new(.1f, .15f), new(-.1f, .15f)]),
        ([new(-.18f, .1f), new(-.04f, -.1f), new(.18f, -.06f), new(.16f, .02f)],
            [new(-.46f, -.02f), new(-.2f, -.2f), new(.2f, -.2f), new(.46f, -.02f), new(.34f, .08f), new(.12f, -.04f), new(-.12f, -.04f), new(-.34f, .08f)]),
    ];

    public static MeshBuilder Pumpkin(this MeshBuilder mesh, float x, float z, float size, Finish skin, float y = 0)
    {
        const int ribs = 8, sides = ribs * 4;
        ReadOnlySpan<(float Radius, float Height)> profile = [(.3f, 0), (.72f, .1f), (.96f, .38f), (1, .68f), (.9f, 1), (.62f, 1.24f), (.3f, 1.3f), (.1f, 1.2f)];
        var rings = new Vector3[profile.Length][];
        for (var i = 0; i < rings.Length; i++)
        {
            var (radius, height) = profile[i];
            rings[i] = Ring.Shape(height, sides, side => radius * (side % 4) switch { 0 => .86f, 2 => 1.03f, _ => .98f });
        }
        using (mesh.At(x, y, z, scale: size))
            return mesh.Loft(rings, [skin.Shade(.8f), skin.Shade(.92f), skin, skin, skin.Shade(1.08f), skin.Shade(1.04f), skin.Shade(.8f)], smoothing: 50)
                .Tube([new(0, 1.15f, 0), new(.02f, 1.42f, 0), new(.14f, 1.62f, .04f)], .13f, Stalk, .09f, 7);
    }

    /// <param name="face">The number of the carved face.</param>
    public static MeshBuilder Lantern(this MeshBuilder mesh, float x, float z, float size, Finish skin, int face, float turn = 0, float y = 0)
    {
        mesh.Pumpkin(x, z, size, skin, y);
        var (eye, mouth) = Faces[face % Faces.Length];
        using (mesh.At(x, y, z, turn, size))
        {
            foreach (var side in new[] { -1, 1 })
                using (mesh.At(side * .38f, .93f, .87f, turn: -side * 24, pitch: 16))
                    mesh.Extrude([.. eye.Select(point => point * new Vector2(-side, 1))], -.12f, .075f, Glow, .01f, skin.Shade(.45f));
            using (mesh.At(0, .56f, .95f))
                mesh.Extrude([.. mouth.Select(point => point * .92f)], -.12f, .075f, Glow, .01f, skin.Shade(.45f));
        }
        return mesh;
    }
}
