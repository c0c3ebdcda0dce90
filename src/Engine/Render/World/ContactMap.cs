using System.Numerics;

namespace Engine;

/// <summary>
/// The heights of all that rests, seen from above and blurred twice. Where the surroundings are higher than a point, less
/// of the sky reaches it: one look into this map darkens corners, the foot of walls and the ground below roofs.
/// </summary>
sealed class ContactMap
{
    const float TexelsPerMetre = 12.8f, MaxHeight = 16;
    const float NearRadius = .31f, FarRadius = 1.4f;
    const int MaxTexels = 2048;

    readonly float _density;
    readonly float[] _heights;

    public ContactMap(Vector2 corner, Vector2 size)
    {
        Corner = corner;
        Size = size;
        _density = Math.Min(TexelsPerMetre, MaxTexels / Math.Max(size.X, size.Y));
        Width = Math.Max(1, (int)(size.X * _density));
        Height = Math.Max(1, (int)(size.Y * _density));
        _heights = new float[Width * Height];
    }

    public Vector2 Corner { get; }
    public Vector2 Size { get; }
    public int Width { get; }
    public int Height { get; }

    public void Add(DrawGroup group)
    {
        var mesh = group.Mesh;
        var points = new Vector3[mesh.Positions.Length];
        foreach (var instance in group.Instances)
        {
            for (var i = 0; i < points.Length; i++)
                points[i] = Place(instance, mesh.Positions[i]);
            for (var i = 0; i < mesh.Indices.Length; i += 3)
                Add(points[mesh.Indices[i]], points[mesh.Indices[i + 1]], points[mesh.Indices[i + 2]]);
        }
    }

    /// <summary>Both blurred heights of every texel, as bytes side by side.</summary>
    public byte[] Finish()
    {
        var near = Blur(NearRadius);
        var far = Blur(FarRadius);
        var pairs = new byte[Width * Height * 2];
        for (var i = 0; i < near.Length; i++)
        {
            pairs[i * 2] = ToByte(near[i]);
            pairs[i * 2 + 1] = ToByte(far[i]);
        }
        return pairs;

        static byte ToByte(float height) => (byte)(Math.Clamp(height / MaxHeight, 0, 1) * 255 + .5f);
    }

    /// <summary>In texels from the corner, and the height in metres.</summary>
    Vector3 Place(in DrawInstance instance, Vector3 point)
    {
        var at = new Vector4(point, 1);
        return new((Vector4.Dot(instance.X, at) - Corner.X) * _density, Vector4.Dot(instance.Y, at), (Vector4.Dot(instance.Z, at) - Corner.Y) * _density);
    }

    void Add(Vector3 a, Vector3 b, Vector3 c)
    {
        var area = (b.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (b.Z - a.Z);
        if (Math.Abs(area) < .01f)
            return;
        var left = Math.Max(0, (int)MathF.Ceiling(Math.Min(a.X, Math.Min(b.X, c.X)) - .5f));
        var right = Math.Min(Width - 1, (int)MathF.Floor(Math.Max(a.X, Math.Max(b.X, c.X)) - .5f));
        var top = Math.Max(0, (int)MathF.Ceiling(Math.Min(a.Z, Math.Min(b.Z, c.Z)) - .5f));
        var bottom = Math.Min(Height - 1, (int)MathF.Floor(Math.Max(a.Z, Math.Max(b.Z, c.Z)) - .5f));
        for (var y = top; y <= bottom; y++)
        for (var x = left; x <= right; x++)
        {
            var (px, py) = (x + .5f, y + .5f);
            var ofB = ((px - a.X) * (c.Z - a.Z) - (c.X - a.X) * (py - a.Z)) / area;
            var ofC = ((b.X - a.X) * (py - a.Z) - (px - a.X) * (b.Z - a.Z)) / area;
            if (ofB < 0 || ofC < 0 || ofB + ofC > 1)
                continue;
            ref var height = ref _heights[y * Width + x];
            height = Math.Max(height, a.Y + (b.Y - a.Y) * ofB + (c.Y - a.Y) * ofC);
        }
    }

    /// <summary>Three box blurs in each direction, which together look like a soft round one.</summary>
    float[] Blur(float metres)
    {
        var radius = Math.Max(1, (int)(metres * _density));
        var from = (float[])_heights.Clone();
        var to = new float[from.Length];
        for (var pass = 0; pass < 3; pass++)
        {
            BlurRows(from, to, radius);
            BlurColumns(to, from, radius);
        }
        return from;
    }

    void BlurRows(float[] from, float[] to, int radius) => Parallel.For(0, Height, y =>
    {
        var row = from.AsSpan(y * Width, Width);
        var result = to.AsSpan(y * Width, Width);
        var sum = 0f;
        for (var x = -radius; x < Width; x++)
        {
            if (x + radius < Width)
                sum += row[x + radius];
            if (x - radius - 1 >= 0)
                sum -= row[x - radius - 1];
            if (x >= 0)
                result[x] = sum / (2 * radius + 1);
        }
    });

    void BlurColumns(float[] from, float[] to, int radius)
    {
        const int strip = 64;
        Parallel.For(0, (Width + strip - 1) / strip, part =>
        {
            var left = part * strip;
            var width = Math.Min(strip, Width - left);
            Span<float> sums = stackalloc float[width];
            for (var y = -radius; y < Height; y++)
            {
                if (y + radius < Height)
                    for (var x = 0; x < width; x++)
                        sums[x] += from[(y + radius) * Width + left + x];
                if (y - radius - 1 >= 0)
                    for (var x = 0; x < width; x++)
                        sums[x] -= from[(y - radius - 1) * Width + left + x];
                if (y >= 0)
                    for (var x = 0; x < width; x++)
                        to[y * Width + left + x] = sums[x] / (2 * radius + 1);
            }
        });
    }
}
