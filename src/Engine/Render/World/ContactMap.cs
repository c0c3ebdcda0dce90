using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The heights of all that rests, seen from above and blurred twice. Where the surroundings are higher than a point, less
/// of the sky reaches it: one look into this map darkens corners, the foot of walls and the ground below roofs.
/// </summary>
sealed class ContactMap
{
    /// <summary>Metres up to which a thing darkens its surroundings.</summary>
    public const float Reach = FarRadius * 3;

    const float TexelsPerMetre = 12.8f, MostPerMetre = 50, MaxHeight = 16;

    /// <summary>Steps of height in a metre.</summary>
    const float Steps = 512;
    const float NearRadius = .31f, FarRadius = 1.4f;

    /// <summary>Texels along the longer side: at most for a whole level, at least for a thing shown alone.</summary>
    const int MaxTexels = 2048, MinTexels = 512;

    /// <summary>
    /// Changes of the blurred heights by up to so many steps of 6 cm are ignored, since nobody sees them. Otherwise a person who breathes
    /// would change the light of the whole room.
    /// </summary>
    const int Unseen = 1;

    readonly Bounds _area;
    readonly float _density;
    Vector3[] _points = [];

    /// <summary>
    /// The map as the graphics card has it, to find out what has changed. Only for small maps: things that move in every frame are shown
    /// alone.
    /// </summary>
    byte[]? _taken;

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
    }

    public Vector2 Corner { get; }
    public Vector2 Size { get; }
    public int Width { get; }
    public int Height { get; }

    public bool Holds(Bounds area) => _area.Union(area) == _area;

    /// <summary>Measures a part of the map again. Only the graphics card keeps the whole.</summary>
    public Patch Measure(RestingWorld world, Bounds changed)
    {
        var (result, source) = (Region.Around(this, changed, Reach), Region.Around(this, changed, Reach * 2));
        var patch = new Patch(new(result.Left, result.Top, result.Right, result.Bottom));
        if (result.Area == 0)
            return patch;
        using var heights = new Scratch<ushort>(source.Area);
        foreach (var placement in world.Placements)
            if (placement.CastsShadow && source.Touches(Region.Around(this, placement.Bounds, 0)))
                Add(placement, heights.Span, source);

        using Scratch<float> blurred = new(source.Area), spare = new(source.Area);
        Blur(heights.Span, blurred, spare, source, NearRadius);
        Pack(blurred.Span, source, patch.Pairs, result);
        Blur(heights.Span, blurred, spare, source, FarRadius);
        Pack(blurred.Span, source, patch.Pairs[1..], result);
        return patch;
    }

    /// <summary>Returns the part of a patch that has to go to the graphics card, and disposes the patch.</summary>
    public Patch Take(Patch patch)
    {
        var area = patch.Area;
        if (_taken is null)
        {
            if (area.Width * area.Height == Width * Height && Width * Height <= MinTexels * MinTexels)
                _taken = patch.Pairs.ToArray();
            return patch;
        }
        using (patch)
        {
            var changed = SKRectI.Empty;
            for (var y = area.Top; y < area.Bottom; y++)
            {
                var now = patch.Row(y);
                var before = Taken(y, area);
                for (var i = now.CommonPrefixLength(before); i < now.Length; i++)
                    if (Math.Abs(now[i] - before[i]) > Unseen)
                        changed = Around(changed, area.Left + i / 2, y);
            }
            var result = new Patch(changed);
            for (var y = changed.Top; y < changed.Bottom; y++)
            {
                patch.Row(y).Slice((changed.Left - area.Left) * 2, changed.Width * 2).CopyTo(result.Row(y));
                result.Row(y).CopyTo(Taken(y, changed));
            }
            return result;
        }

        Span<byte> Taken(int y, SKRectI part) => _taken.AsSpan((y * Width + part.Left) * 2, part.Width * 2);

        static SKRectI Around(SKRectI area, int x, int y) => area.IsEmpty
            ? new(x, y, x + 1, y + 1) : new(Math.Min(area.Left, x), Math.Min(area.Top, y), Math.Max(area.Right, x + 1), Math.Max(area.Bottom, y + 1));
    }

    /// <summary>
    /// The part of the world whose surfaces read from a part of the map. Surfaces beyond an edge of the map read what is at that edge.
    /// </summary>
    public Bounds Below(SKRectI part, Bounds things) => new(
        new(Corner.X + (part.Left > 0 ? (part.Left - 1) / _density : -Reach), things.Min.Y, Corner.Y + (part.Top > 0 ? (part.Top - 1) / _density : -Reach)),
        new(Corner.X + (part.Right + 1) / _density + (part.Right < Width ? 0 : Reach), things.Max.Y,
            Corner.Y + (part.Bottom + 1) / _density + (part.Bottom < Height ? 0 : Reach)));

    void Add(Placement placement, Span<ushort> heights, in Region region)
    {
        var (positions, indices) = (placement.Mesh.Positions, placement.Mesh.Indices);
        if (_points.Length < positions.Length)
            _points = new Vector3[positions.Length];
        // In texels from the corner, and the height in steps.
        var toMap = placement.Matrix * Matrix4x4.CreateTranslation(-Corner.X, 0, -Corner.Y) * Matrix4x4.CreateScale(_density, Steps, _density);
        for (var i = 0; i < positions.Length; i++)
            _points[i] = Vector3.Transform(positions[i], toMap);
        for (var i = 0; i < indices.Length; i += 3)
            Add(_points[indices[i]], _points[indices[i + 1]], _points[indices[i + 2]], heights, region);
    }

    /// <summary>Raises the texels below a triangle, row by row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(Vector3 a, Vector3 b, Vector3 c, Span<ushort> heights, in Region region)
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
            foreach (ref var texel in heights.Slice((y - region.Top) * region.Width + first - region.Left, last - first + 1))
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

    /// <summary>Three box blurs in each direction, which together look like a soft round one.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Blur(ReadOnlySpan<ushort> heights, Scratch<float> blurred, Scratch<float> spare, Region region, float metres)
    {
        var radius = Math.Max(1, (int)(metres * _density));
        var values = blurred.Span;
        for (var i = 0; i < heights.Length; i++)
            values[i] = heights[i] / Steps;
        for (var pass = 0; pass < 3; pass++)
        {
            BoxBlur.Rows(blurred, spare, region.Width, region.Height, radius);
            BoxBlur.Columns(spare, blurred, region.Width, region.Height, radius);
        }
    }

    /// <summary>Writes the inner part of the heights to every second byte.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Pack(ReadOnlySpan<float> heights, Region source, Span<byte> pairs, Region result)
    {
        for (var y = 0; y < result.Height; y++)
        for (var x = 0; x < result.Width; x++)
        {
            var height = heights[(result.Top + y - source.Top) * source.Width + result.Left + x - source.Left];
            pairs[(y * result.Width + x) * 2] = (byte)(Math.Clamp(height / MaxHeight, 0, 1) * 255 + .5f);
        }
    }

    /// <summary>What may have changed: both blurred heights of each texel, side by side.</summary>
    public sealed class Patch(SKRectI area) : IDisposable
    {
        readonly Scratch<byte> _pairs = new(area.Width * area.Height * 2);

        public SKRectI Area => area;
        public Span<byte> Pairs => _pairs.Span;
        public Span<byte> Row(int y) => Pairs.Slice((y - area.Top) * area.Width * 2, area.Width * 2);

        public void Dispose() => _pairs.Dispose();
    }

    /// <summary>A rectangle of texels.</summary>
    readonly record struct Region(int Left, int Top, int Right, int Bottom)
    {
        public int Width => Right - Left;
        public int Height => Bottom - Top;
        public int Area => Width * Height;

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
