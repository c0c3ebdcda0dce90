using SkiaSharp;
using static Engine.Finish;

namespace Events;

/// <summary>Wet cobbles up to the edge of the water, and what lights them.</summary>
static class Quay
{
    /// <summary>Metres from the middle of the road to the edge of the water, but for the squares, where the quay is wider.</summary>
    public const float Edge = 5;

    /// <summary>Metres that one tile of the pattern covers.</summary>
    const float Tile = 6.4f;

    static readonly Finish Iron = 0x2A2E44;
    static readonly (float X, float Z)[] Places = [(0, 0), (9.4f, 1.5f)];

    static readonly Material Stones = new("world_lit") { Texture = Texture.Draw("cobbles", 512, 512, Lay, mipmaps: true, repeats: true), CastsShadow = false };

    /// <summary>The cobbles of a level, with the water beside them.</summary>
    public static Node Of(LevelMap map) => new("quay")
    {
        GroundView.Make(map), Paved(map.Road, 0x8C8C96, .012f, (-140, Edge, -51, 23), (-140, 17.5f, 23, 95), (-140, -14.5f, -130, -51)), Swell.Of(map),
    };

    /// <summary>Lines along the cobbles, and a kerb where the water begins.</summary>
    public static Node Street(LevelMap map)
    {
        var (mesh, road) = (new MeshBuilder(), map.Road);
        mesh.Lay(road, Edge - .5f, Edge + .05f, -50.6f, 22.6f, .03f, 0x84848E);
        foreach (var side in new[] { -1, 1 })
            mesh.Lay(road, side * 3.55f - .1f, side * 3.55f + .1f, map.RoadNorth, 95, .074f, 0x9496A0);
        for (var z = -47f; z < 95; z += 2.5f)
            mesh.Lay(road, -.09f, .09f, z, z + 1.4f, .074f, 0xF0D890);
        return new("street")
        {
            Paved(road, 0x5E606C, .07f, (-RoadCourse.HalfWidth, RoadCourse.HalfWidth, map.RoadNorth, 95)),
            new Node("lines") { new MeshRenderer { Mesh = mesh.Build("lines"), Material = SignPainter.Material, CastsShadow = false } },
        };
    }

    /// <summary>Two lamps, one on each side of the street. The eastern one stands where highways have their only one.</summary>
    public static readonly Prop Lamps = new("gas lamps", mesh =>
    {
        foreach (var (x, z) in Places)
            using (mesh.At(x, 0, z))
                mesh.Cylinder(default, .26f, .5f, Iron, .16f, 10).Cylinder(new(0, .5f, 0), .1f, 3.5f, Iron, .08f, 8)
                    .Lathe(new(0, 3.95f, 0), [(.3f, 0), (.46f, .1f)], [Iron], 12).Ball(new(0, 4.5f, 0), new(.56f), Lamp(0xFFD07A), 2)
                    .Lathe(new(0, 4.98f, 0), [(.3f, 0), (.04f, .3f)], [Iron], 10);
    })
    {
        Life = () => [.. Places.SelectMany((place, i) => Lamplight.At(place.X, place.Z, i == 0 ? 1 : -1))],
    };

    static Node Paved(RoadCourse road, Finish finish, float y, params ReadOnlySpan<(float West, float East, float North, float South)> areas)
    {
        var mesh = new MeshBuilder();
        using (mesh.Project(point => new(point.X / Tile + 20, point.Z / Tile + 30)))
            foreach (var (west, east, north, south) in areas)
                mesh.Lay(road, west, east, north, south, y, finish);
        return new("cobbles") { new MeshRenderer { Mesh = mesh.Build("cobbles"), Material = Stones, CastsShadow = false } };
    }

    static void Lay(SKCanvas canvas)
    {
        const int rows = 10, columns = 7;
        const float wide = 512f / columns, high = 512f / rows;
        var random = new Random(5);
        canvas.Clear(new(128, 132, 140));
        using var paint = new SKPaint { IsAntialias = true };
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var shade = (byte)random.Next(196, 256);
                paint.Color = new(shade, shade, shade);
                // The pattern repeats, so stones that leave the picture on the right come in on the left.
                foreach (var tile in new[] { 0, -512 })
                    canvas.DrawRoundRect(column * wide + row % 2 * wide / 2 + tile + 3, row * high + 3, wide - 6, high - 6, 13, 13, paint);
            }
    }
}
