using System.Numerics;

namespace Shared;

/// <summary>What several wares are made of.</summary>
static class WareParts
{
    public static readonly Finish Chrome = Finish.Paint(0xE6EDF8), Brass = Finish.Paint(0xF5AC2A), Wood = Finish.Satin(0xD08A4A), DarkWood = Finish.Satin(0xA8642C);

    static readonly Lighting Light = Lighting.Display with { Surfaces = new(.86f, .82f, .86f), Rim = .6f };

    /// <summary>A thing that stands on its shelf, and can be shown in any size.</summary>
    public static Trinket Ware(string name, Action<MeshBuilder> build, float yaw = 18, float pitch = 14) =>
        new(name, build, yaw, pitch) { Stands = true, Lighting = Light };

    /// <summary>A cut gem with the colours of the gem's icon: bright on top, deep at the tip.</summary>
    public static void Jewel(this MeshBuilder mesh, float radius, bool isPale)
    {
        const int facets = 6;
        int[] tones = isPale ? [0xD6F8FF, 0x6FD6FF, 0x34B4FF, 0x1C8CF4, 0x0F66D6] : [0x9BE7FF, 0x38B0FF, 0x1A8AF0, 0x0F66D6, 0x0846AE];
        for (var i = 0; i < facets; i++)
        {
            Vector3 left = Rim(i, 1, .16f), right = Rim(i + 1, 1, .16f), table = Rim(i + .5f, .56f, .56f), next = Rim(i + 1.5f, .56f, .56f);
            var isLight = i % 2 == 0;
            mesh.Triangle(new Vector3(0, .56f, 0) * radius, table, next, Finish.Sign(tones[0]))
                .Triangle(table, left, right, Finish.Sign(tones[isLight ? 2 : 1]))
                .Triangle(table, right, next, Finish.Sign(tones[isLight ? 1 : 2]))
                .Triangle(left, new Vector3(0, -.95f, 0) * radius, right, Finish.Sign(tones[isLight ? 4 : 3]));
        }

        Vector3 Rim(float corner, float reach, float height)
        {
            var (sin, cos) = MathF.SinCos((corner + .5f) * MathF.Tau / facets);
            return new Vector3(sin * reach, height, cos * reach) * radius;
        }
    }

    /// <summary>Gems piled up on a round opening, ring on ring, each standing on its own tip.</summary>
    /// <param name="deep">Of an oval opening, its depth as a share of its width.</param>
    /// <param name="steep">By how much of a gem each ring is narrower than the one below.</param>
    public static void Heap(this MeshBuilder mesh, Vector3 foot, float radius, float size, int seed, float deep = 1, float steep = .8f)
    {
        var random = new Random(seed);
        var reach = radius - size * .45f;
        for (var layer = 0; reach > -size * .4f; layer++, reach -= size * steep)
        {
            var around = Math.Max(reach, 0);
            mesh.Lathe(foot + new Vector3(0, layer * size * .86f - size * .4f, 0), [(around + size * .3f, 0), (around + size * .2f, size * .86f)],
                [0x0A3FA8], 20, depthScale: deep);
            var count = around < size * .45f ? 1 : (int)MathF.Round(MathF.Tau * around * (1 + deep) / 2 / (size * 1.42f));
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = count == 1 ? (0, 0) : MathF.SinCos((i + layer * .5f) * MathF.Tau / count + .3f);
                var place = foot + new Vector3(sin * around, size * (.42f + layer * .86f), cos * around * deep);
                using (mesh.At(place.X, place.Y, place.Z, pitch: -cos * 11 + random.Next(-9, 9), roll: -sin * 14 + random.Next(-9, 9)))
                using (mesh.At(turn: random.Next(60)))
                    mesh.Jewel(size * (.94f + random.NextSingle() * .16f), (i + layer) % 3 == 1);
            }
        }
    }

    /// <summary>An open box of planks.</summary>
    public static void Crate(this MeshBuilder mesh, float width, float height, float depth)
    {
        mesh.Box(new(0, .04f, 0), new(width - .3f, .12f, depth - .3f), DarkWood, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var plank = 0; plank < 2; plank++)
            {
                var y = plank * height / 2 + .05f;
                mesh.Box(new(0, y, side * depth / 2), new(width, height / 2 - .08f, .14f), Wood, .04f)
                    .Box(new(side * width / 2, y, 0), new(.14f, height / 2 - .08f, depth), Wood, .04f);
            }
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(side * (width / 2 - .02f), 0, z * (depth / 2 - .02f)), new(.3f, height + .08f, .3f), DarkWood, .05f);
        }
    }

    /// <summary>A star that stands upright, its face to the front.</summary>
    public static void Star(this MeshBuilder mesh, float x, float y, float z, float radius, float thick, Finish finish)
    {
        using (mesh.At(x, y, z))
            mesh.Extrude(StarShape(radius), -thick, thick, finish, thick * .5f);
    }

    public static Vector2[] StarShape(float radius) =>
        [.. Enumerable.Range(0, 10).Select(i => Around(i / 10f, radius * (i % 2 == 0 ? 1 : .48f)))];

    public static Vector2[] Disc(float radius, int sides = 28) => [.. Enumerable.Range(0, sides).Select(i => Around(i / (float)sides, radius))];

    static Vector2 Around(float turn, float radius) => new Vector2(-MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau)) * radius;
}
