using System.Numerics;

namespace Events;

/// <summary>Water in place of ground: dark under the trees, and green and clear where boats go.</summary>
static class SwampWater
{
    /// <summary>The height of the water, just under the soles of the staff.</summary>
    public const float Level = .21f;

    const float HalfWidth = 66, Margin = 56, Cell = 1.5f;

    /// <summary>How far the outermost cells reach, for the corners of wide windows.</summary>
    const float Farthest = 140;

    public static readonly Color Shallow = Color.Hex(0x78CCC6);

    static readonly Color Dark = Color.Hex(0x22565E), Green = Color.Hex(0x3A746C), Clear = Color.Hex(0x4CA4A8);

    static readonly Finish[] Weed = [0x86AE56, 0x6C964E, 0x9CBE66];

    /// <summary>The water of a level, with duckweed where no boats go, and glints of the sky where they do.</summary>
    public static Node Of(LevelMap map)
    {
        var (mesh, random) = (new MeshBuilder(), new Random(5));
        for (var i = 0; i < 3200; i++)
        {
            float z = float.Lerp(map.NorthernLots - 30, map.SouthernLots + 26, random.NextSingle()), away = 4.3f + MathF.Pow(random.NextSingle(), 1.6f) * 24;
            var at = map.Road.At(away * (i % 2 * 2 - 1), z, Level + .012f);
            if (map.FindLot(at, .4f) is null || i % 5 == 0)
                mesh.Leaf(at, .1f + random.NextSingle() * random.NextSingle() * .42f, Weed[i % 3]);
        }
        for (var i = 0; i < 130; i++)
        {
            var z = float.Lerp(map.NorthernLots, map.SouthernLots + 30, random.NextSingle());
            var at = map.Road.At((i % 2 * 2 - 1) * (.6f + random.NextSingle() * 2.6f), z, Level + .01f);
            mesh.Panel(Side.Lying(at, .5f + random.NextSingle() * 1.1f, .1f), Finish.Satin(0xA4DCCA), .05f);
        }
        return new("water")
        {
            new MeshRenderer { Mesh = Surface(map), Material = SignPainter.Material, CastsShadow = false },
            new Node("duckweed") { new MeshRenderer { Mesh = mesh.Build("duckweed"), Material = SignPainter.Material } },
        };
    }

    static void Leaf(this MeshBuilder mesh, Vector3 at, float size, Finish finish) =>
        mesh.Loft([[.. Ring.Shape(0, 8, i => size * (1 + .16f * MathF.Sin(i * 2.1f + at.X))).Select(point => point + at)]], [finish], Caps.Top);

    static Mesh Surface(LevelMap map)
    {
        var (columns, rows) = ((int)(2 * HalfWidth / Cell), (int)((map.South - map.North + 2 * Margin) / Cell));
        var points = new Vector3[(columns + 1) * (rows + 1)];
        for (var i = 0; i < points.Length; i++)
            points[i] = new(East(i % (columns + 1)), Level, i / (columns + 1) * Cell + map.North - Margin);
        var indices = new List<int>(columns * rows * 6);
        for (var row = 0; row < rows; row++)
            for (var a = row * (columns + 1); a < row * (columns + 1) + columns; a++)
                indices.AddRange([a, a + columns + 1, a + columns + 2, a, a + columns + 2, a + 1]);
        return new("water", points, [.. points.Select(_ => (Normal)Vector3.UnitY)], [.. points.Select(_ => MeshBuilder.Blank)],
            [.. points.Select(point => Paint(map, point).WithAlpha((int)Engine.Surface.Satin / 255f).Packed)], [.. indices]);

        float East(int column) => column == 0 ? -Farthest : column == columns ? Farthest : column * Cell - HalfWidth;
    }

    static Color Paint(LevelMap map, Vector3 at)
    {
        var depth = .5f + .3f * MathF.Sin(at.X * .17f + at.Z * .09f) + .2f * MathF.Sin(at.Z * .23f - at.X * .11f + 2);
        var lane = MathF.Min(MathF.Abs(at.X - map.Road.At(RoadCourse.Lane, at.Z).X), MathF.Abs(at.X - map.Road.At(-RoadCourse.Lane, at.Z).X))
            + MathF.Max(0, map.RoadNorth - at.Z);
        var used = MathF.Max(Near(lane, 1, 6), .7f * map.Sites.Max(site => Near(Beyond(site, at), -2, 4)));
        return Color.Lerp(Color.Lerp(Color.Lerp(Dark, Green, depth), Clear, MathF.Min(1, used * 1.6f)), Shallow, Near(lane, 0, 2.6f) * .8f);
    }

    /// <summary>Metres from the part of a lot where boats lie.</summary>
    static float Beyond(Site site, Vector3 at)
    {
        var (x, z) = (MathF.Abs(at.X - site.Center.X) - Lot.Width / 2, MathF.Abs(at.Z - site.Center.Z - Parking.Middle) - 4.5f);
        return x > 0 && z > 0 ? new Vector2(x, z).Length() : MathF.Max(x, z);
    }

    /// <summary>1 up to a distance, and 0 from another one on.</summary>
    static float Near(float distance, float from, float to) => 1 - Ease.InOutSine.At(Math.Clamp((distance - from) / (to - from), 0, 1));
}
