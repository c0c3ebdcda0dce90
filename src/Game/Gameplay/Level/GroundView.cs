using System.Numerics;
using SkiaSharp;
using static System.MathF;

namespace Game;

/// <summary>The open land: patches of colour, hills away from the road, and fine ripples and pebbles.</summary>
static class GroundView
{
    public const float HalfWidth = 60;

    const float Cell = 2, Beyond = 10;

    /// <summary>Around the fine cells lie coarse ones, which only the corners of the widest windows show.</summary>
    const float OuterCell = 8;
    const int OuterCells = 10;

    /// <summary>From the middle to the end of the ground.</summary>
    public const float Reach = HalfWidth + OuterCells * OuterCell;

    /// <summary>Metres covered by one tile of the fine pattern.</summary>
    const float Tile = 16;

    public static readonly Material Material = new("world_lit") { Texture = Pattern(), CastsShadow = false };

    public static Node Make(LevelMap map) => new("ground") { new MeshRenderer { Mesh = Build(map), Material = Material } };

    public static Mesh Build(LevelMap map)
    {
        var (across, along) = (Lines(-HalfWidth, HalfWidth, OuterCells, OuterCells), Lines(map.North - Beyond, map.South + Beyond, OuterCells, 3));
        var (columns, rows) = (across.Length - 1, along.Length - 1);
        var points = new Vector3[(columns + 1) * (rows + 1)];
        var (normals, uv, colors) = (new Normal[points.Length], new Vector2[points.Length], new uint[points.Length]);
        for (var i = 0; i < points.Length; i++)
        {
            var (x, z) = (across[i % (columns + 1)], along[i / (columns + 1)]);
            points[i] = new(x, Height(map, x, z), z);
            normals[i] = Vector3.Normalize(new(Height(map, x - 1, z) - Height(map, x + 1, z), 2, Height(map, x, z - 1) - Height(map, x, z + 1)));
            uv[i] = new((x + HalfWidth) / Tile, (z - Top(map)) / Tile);
            colors[i] = (map.Offshore(x, z) > -2 ? map.Plan.Land.Shoulder : Paint(map.Plan.Land, x, z)).Packed;
        }
        var indices = new List<int>(columns * rows * 6);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                if (map.Plan.Gorge?.Cuts(across[column], across[column + 1], along[row], along[row + 1]) == true)
                    continue;
                var a = row * (columns + 1) + column;
                var (b, c, d) = (a + 1, a + columns + 1, a + columns + 2);
                indices.AddRange([a, c, d, a, d, b]);
            }
        return new("ground", points, normals, uv, colors, [.. indices]);
    }

    /// <summary>A piece of ground between two lines that run from west to east.</summary>
    public static Mesh Strip(LevelMap map, IReadOnlyList<(Vector3 North, Vector3 South)> posts)
    {
        const int rows = 14;
        var (points, indices) = (new List<Vector3>(), new List<int>());
        foreach (var (north, south) in posts)
            for (var row = 0; row <= rows; row++)
                points.Add(Vector3.Lerp(north, south, (float)row / rows));
        for (var post = 0; post < posts.Count - 1; post++)
            for (var row = 0; row < rows; row++)
            {
                var a = post * (rows + 1) + row;
                indices.AddRange([a, a + 1, a + rows + 2, a, a + rows + 2, a + rows + 1]);
            }
        return new("strip", [.. points], [.. points.Select(_ => Vector3.UnitY)],
            [.. points.Select(point => new Vector2((point.X + HalfWidth) / Tile, (point.Z - Top(map)) / Tile))],
            [.. points.Select(point => Paint(map.Plan.Land, point.X, point.Z).Packed)], [.. indices]);
    }

    /// <summary>Flat near the road, rolling further out.</summary>
    public static float Height(LevelMap map, float x, float z)
    {
        if (map.Offshore(x, z) is var away and > -3)
            return -.03f - Math.Clamp((away + 3) * .1f, 0, 3);
        var hills = Math.Clamp((map.FromRoad(x, z) - map.Plain) / 10, 0, 1) * map.Plan.Wilds.Hills;
        return hills * (Sin(x * .21f + z * .13f) + Sin(z * .27f - x * .09f) + 1.2f) * .8f - .03f;
    }

    /// <summary>Where the fine pattern begins.</summary>
    static float Top(LevelMap map) => map.North - Beyond - OuterCells * OuterCell;

    /// <summary>Where cells meet: closely between two ends, and some more far apart before and after.</summary>
    static float[] Lines(float from, float to, int before, int after) =>
    [
        .. Enumerable.Range(-before, before).Select(line => from + line * OuterCell),
        .. Enumerable.Range(0, (int)((to - from) / Cell)).Select(line => from + line * Cell),
        .. Enumerable.Range(0, after + 1).Select(line => to + line * OuterCell),
    ];

    static Color Paint(Land land, float x, float z)
    {
        var noise = Noise(x * .09f, z * .09f) * .6f + Noise(x * .3f, z * .3f) * .4f;
        return noise < .5f
            ? Color.Lerp(land.DarkGround, land.Ground, Math.Clamp((noise - .33f) / .16f, 0, 1))
            : Color.Lerp(land.Ground, land.LightGround, Math.Clamp((noise - .52f) / .13f, 0, 1));
    }

    static Texture Pattern()
    {
        const int size = 512;
        var pixels = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var random = new Random(3);
        var dots = new SKColor[size * size];
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
            {
                var (u, v) = (x * Tile / size, y * Tile / size);
                var ripple = Sin((v / Tile * 8 + Noise(u * .25f, v * .25f, 4) * 2) * Tau) * .5f + .5f;
                var shade = .945f + .03f * ripple + .025f * random.NextSingle();
                var value = (byte)(Math.Clamp(shade, 0, 1) * 255);
                dots[y * size + x] = new(value, value, value);
            }
        pixels.Pixels = dots;
        using (var canvas = new SKCanvas(pixels))
        using (var paint = new SKPaint { IsAntialias = true })
            for (var i = 0; i < 300; i++)
            {
                paint.Color = i % 3 == 0 ? new(255, 255, 255, 130) : new(120, 90, 70, 70);
                canvas.DrawOval(random.Next(8, size - 8), random.Next(8, size - 8), 1.5f + random.NextSingle() * 3.5f,
                    1.2f + random.NextSingle() * 2, paint);
            }
        return new("ground", size, size) { Pixels = pixels, Mipmaps = true, Repeat = true };
    }

    /// <summary>Smooth chance from 0 to 1. With a period, it repeats after so many steps.</summary>
    static float Noise(float x, float y, int period = 0)
    {
        var (i, j) = ((int)Floor(x), (int)Floor(y));
        var (s, t) = (Soft(x - i), Soft(y - j));
        return float.Lerp(float.Lerp(Chance(i, j), Chance(i + 1, j), s), float.Lerp(Chance(i, j + 1), Chance(i + 1, j + 1), s), t);

        float Chance(int a, int b)
        {
            if (period > 0)
                (a, b) = (a % period, b % period);
            var hash = (uint)(a * 374761393 + b * 668265263);
            hash = (hash ^ hash >> 13) * 1274126177;
            return ((hash ^ hash >> 16) & 0xFFFF) / 65535f;
        }
    }

    static float Soft(float t) => t * t * (3 - 2 * t);
}
