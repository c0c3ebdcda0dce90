using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The heights of all that rests, seen from above and blurred twice. Where the surroundings are higher than a point, less
/// of the sky reaches it: one look into this map darkens corners, the foot of walls and the ground below roofs.
/// </summary>
sealed class ContactMap
{
    /// <summary>Metres from which a thing still darkens its surroundings.</summary>
    public const float Reach = FarRadius * 3;

    const float TexelsPerMetre = 12.8f, MostPerMetre = 50, MaxHeight = 16;

    /// <summary>Steps of height in a metre.</summary>
    const float Steps = 512;
    const float NearRadius = .31f, FarRadius = 1.4f;

    /// <summary>Along the longer side: of a whole level at most, of a thing shown alone at least.</summary>
    const int MaxTexels = 2048, MinTexels = 512;

    readonly Bounds _area;
    readonly float _density;
    readonly ushort[] _heights;
    Vector3[] _points = [];

    /// <param name="area">The ground that the map covers, seen from above.</param>
    public ContactMap(Bounds area)
    {
        _area = area with { Min = area.Min with { Y = -1e5f }, Max = area.Max with { Y = 1e5f } };
        Corner = new(area.Min.X, area.Min.Z);
        Size = Vector2.Max(Vector2.One, new(area.Size.X, area.Size.Z));
        var longer = Math.Max(Size.X, Size.Y);
        _density = Math.Min(Math.Clamp(MinTexels / longer, TexelsPerMetre, MostPerMetre), MaxTexels / longer);
        Width = Math.Max(1, (int)(Size.X * _density));
        Height = Math.Max(1, (int)(Size.Y * _density));
        _heights = new ushort[Width * Height];
        Pairs = new byte[Width * Height * 2];
    }

    public Vector2 Corner { get; }
    public Vector2 Size { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Both blurred heights of every texel, side by side.</summary>
    public byte[] Pairs { get; }

    public bool Holds(Bounds area) => _area.Union(area) == _area;

    /// <summary>Measures a part of the map again, and answers with the rows that may have changed.</summary>
    public Range Update(RestingWorld world, Bounds changed)
    {
        var inner = Region.Around(this, changed, 0);
        foreach (var y in Enumerable.Range(inner.Top, inner.Height))
            _heights.AsSpan(y * Width + inner.Left, inner.Width).Clear();
        foreach (var placement in world.Placements)
            if (placement.CastsShadow && inner.Touches(Region.Around(this, placement.Bounds, 0)))
                Add(placement, inner);

        var outer = Region.Around(this, changed, Reach);
        var source = Region.Around(this, changed, Reach * 2);
        float[] from = new float[source.Width * source.Height], to = new float[from.Length];
        Blur(from, to, source, outer, NearRadius, 0);
        Blur(from, to, source, outer, FarRadius, 1);
        return outer.Top..outer.Bottom;
    }

    void Add(Placement placement, in Region region)
    {
        var mesh = placement.Mesh;
        if (_points.Length < mesh.Positions.Length)
            _points = new Vector3[mesh.Positions.Length];
        // In texels from the corner, and the height in steps.
        var toMap = placement.Matrix * Matrix4x4.CreateTranslation(-Corner.X, 0, -Corner.Y) * Matrix4x4.CreateScale(_density, Steps, _density);
        for (var i = 0; i < mesh.Positions.Length; i++)
            _points[i] = Vector3.Transform(mesh.Positions[i], toMap);
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            Add(_points[mesh.Indices[i]], _points[mesh.Indices[i + 1]], _points[mesh.Indices[i + 2]], region);
    }

    /// <summary>Raises the texels below a triangle, row by row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Add(Vector3 a, Vector3 b, Vector3 c, in Region region)
    {
        var area = (b.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (b.Z - a.Z);
        if (Math.Abs(area) < .01f)
            return;
        // How the height changes from texel to texel.
        var right = ((b.Y - a.Y) * (c.Z - a.Z) - (c.Y - a.Y) * (b.Z - a.Z)) / area;
        var down = ((c.Y - a.Y) * (b.X - a.X) - (b.Y - a.Y) * (c.X - a.X)) / area;
        var top = Math.Max(region.Top, (int)MathF.Ceiling(Math.Min(a.Z, Math.Min(b.Z, c.Z)) - .5f));
        var bottom = Math.Min(region.Bottom - 1, (int)MathF.Floor(Math.Max(a.Z, Math.Max(b.Z, c.Z)) - .5f));
        for (var y = top; y <= bottom; y++)
        {
            var (from, to) = (float.MaxValue, float.MinValue);
            Cross(a, b, y + .5f, ref from, ref to);
            Cross(b, c, y + .5f, ref from, ref to);
            Cross(c, a, y + .5f, ref from, ref to);
            var first = Math.Max(region.Left, (int)MathF.Ceiling(from - .5f));
            var last = Math.Min(region.Right - 1, (int)MathF.Floor(to - .5f));
            if (first > last)
                continue;
            var height = a.Y + (first + .5f - a.X) * right + (y + .5f - a.Z) * down;
            foreach (ref var texel in _heights.AsSpan(y * Width + first, last - first + 1))
            {
                texel = Math.Max(texel, (ushort)Math.Clamp(height, 0, ushort.MaxValue));
                height += right;
            }
        }
    }

    /// <summary>Widens the span that a triangle covers on a row by where one of its sides crosses it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Cross(Vector3 a, Vector3 b, float row, ref float from, ref float to)
    {
        if (a.Z > row == b.Z > row)
            return;
        var x = a.X + (row - a.Z) / (b.Z - a.Z) * (b.X - a.X);
        from = Math.Min(from, x);
        to = Math.Max(to, x);
    }

    /// <summary>Three box blurs in each direction, which together look like a soft round one, written to one half of the pairs.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Blur(float[] from, float[] to, Region source, Region result, float metres, int half)
    {
        var radius = Math.Max(1, (int)(metres * _density));
        for (var y = 0; y < source.Height; y++)
        for (var x = 0; x < source.Width; x++)
            from[y * source.Width + x] = _heights[(source.Top + y) * Width + source.Left + x] / Steps;
        for (var pass = 0; pass < 3; pass++)
        {
            BoxBlur.Rows(from, to, source.Width, source.Height, radius);
            BoxBlur.Columns(to, from, source.Width, source.Height, radius);
        }
        for (var y = result.Top; y < result.Bottom; y++)
        for (var x = result.Left; x < result.Right; x++)
        {
            var height = from[(y - source.Top) * source.Width + x - source.Left];
            Pairs[(y * Width + x) * 2 + half] = (byte)(Math.Clamp(height / MaxHeight, 0, 1) * 255 + .5f);
        }
    }

    /// <summary>A rectangle of texels.</summary>
    readonly record struct Region(int Left, int Top, int Right, int Bottom)
    {
        public int Width => Right - Left;
        public int Height => Bottom - Top;

        public static Region Around(ContactMap map, Bounds bounds, float margin)
        {
            var left = (int)((bounds.Min.X - margin - map.Corner.X) * map._density);
            var top = (int)((bounds.Min.Z - margin - map.Corner.Y) * map._density);
            var right = (int)((bounds.Max.X + margin - map.Corner.X) * map._density) + 1;
            var bottom = (int)((bounds.Max.Z + margin - map.Corner.Y) * map._density) + 1;
            left = Math.Clamp(left, 0, map.Width);
            top = Math.Clamp(top, 0, map.Height);
            return new(left, top, Math.Clamp(right, left, map.Width), Math.Clamp(bottom, top, map.Height));
        }

        public bool Touches(Region other) => Left < other.Right && other.Left < Right && Top < other.Bottom && other.Top < Bottom;
    }
}
