using System.Numerics;

namespace Engine;

/// <summary>The light that lamps and neon signs throw on what is around them, seen from above. It makes nights shine.</summary>
sealed class GlowMap
{
    const float TexelsPerMetre = 2, Radius = 2;

    /// <summary>
    /// The light of a lamp with a surface of one square metre, compared to a neon sign. Lamps are made to light things, even small ones;
    /// signs are made to be seen.
    /// </summary>
    const float Lamp = 11;

    readonly ContactMap _area;
    readonly Vector3[] _light;

    /// <param name="area">The map that covers the same ground.</param>
    public GlowMap(ContactMap area, RestingWorld world)
    {
        _area = area;
        (Width, Height) = ((int)(area.Size.X * TexelsPerMetre) + 1, (int)(area.Size.Y * TexelsPerMetre) + 1);
        _light = new Vector3[Width * Height];
        Pixels = new byte[Width * Height * 4];
        Measure(world);
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The square roots of the light, so that dim places keep fine steps.</summary>
    public byte[] Pixels { get; }

    void Measure(RestingWorld world)
    {
        foreach (var placement in world.Placements)
            if (placement.CastsLight)
                Add(placement);
        var spare = new Vector3[_light.Length];
        for (var pass = 0; pass < 3; pass++)
        {
            Blur(_light, spare, Width, Height, 1, Width);
            Blur(spare, _light, Height, Width, Width, 1);
        }
        for (var i = 0; i < _light.Length; i++)
        {
            // Each further lamp adds less, or a yard with many lamps would be plain white.
            var light = Vector3.Max(_light[i], Vector3.Zero);
            light /= 1 + Math.Max(light.X, Math.Max(light.Y, light.Z));
            for (var channel = 0; channel < 3; channel++)
                Pixels[i * 4 + channel] = (byte)(MathF.Sqrt(light[channel]) * 255);
        }
    }

    void Add(Placement placement)
    {
        // Fetched only once, since a packed mesh may have to be unpacked for it.
        var mesh = placement.Mesh.Triangles;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var color = mesh.Colors[mesh.Indices[i]];
            var surface = color >> 24;
            if (surface >= (byte)Surface.Sign)
                continue;
            var (a, b, c) = (At(i), At(i + 1), At(i + 2));
            var place = ((a + b + c) / 3 - new Vector3(_area.Corner.X, 0, _area.Corner.Y)) * TexelsPerMetre;
            var (x, y) = ((int)place.X, (int)place.Z);
            if (x < 0 || y < 0 || x >= Width || y >= Height)
                continue;
            var size = Vector3.Cross(b - a, c - a).Length() / 2;
            var strength = surface == (byte)Surface.Lamp ? MathF.Sqrt(size) * Lamp : size;
            var light = new Vector3(color & 255, color >> 8 & 255, color >> 16 & 255) / 255;
            _light[y * Width + x] += light * light * (strength * TexelsPerMetre * TexelsPerMetre);
        }

        Vector3 At(int corner) => Vector3.Transform(mesh.Positions[mesh.Indices[corner]], placement.Matrix);
    }

    /// <summary>A box blur along the lines, whose texels lie a step apart.</summary>
    static void Blur(Vector3[] from, Vector3[] to, int length, int lines, int step, int nextLine)
    {
        const int radius = (int)(Radius * TexelsPerMetre);
        Parallel.For(0, lines, line =>
        {
            var sum = Vector3.Zero;
            for (var i = -radius; i < length; i++)
            {
                if (i + radius < length)
                    sum += from[line * nextLine + (i + radius) * step];
                if (i - radius - 1 >= 0)
                    sum -= from[line * nextLine + (i - radius - 1) * step];
                if (i >= 0)
                    to[line * nextLine + i * step] = sum / (2 * radius + 1);
            }
        });
    }
}
