using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Gives every value of a map the mean of its neighbours along one axis. Beyond the edges lie zeros.</summary>
static class BoxBlur
{
    /// <summary>Columns that one core walks down side by side.</summary>
    const int Strip = 64;

    public static void Rows(Scratch<float> from, Scratch<float> to, int width, int height, int radius) =>
        Parallel.For(0, height, y => Row(from.Span.Slice(y * width, width), to.Span.Slice(y * width, width), radius));

    public static void Columns(Scratch<float> from, Scratch<float> to, int width, int height, int radius) =>
        Parallel.For(0, (width + Strip - 1) / Strip, part =>
            Columns(from.Span[(part * Strip)..], to.Span[(part * Strip)..], Math.Min(Strip, width - part * Strip), width, height, radius));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Row(ReadOnlySpan<float> from, Span<float> to, int radius)
    {
        var (sum, share) = (0f, 1f / (2 * radius + 1));
        for (var x = -radius; x < from.Length; x++)
        {
            if (x + radius < from.Length)
                sum += from[x + radius];
            if (x - radius - 1 >= 0)
                sum -= from[x - radius - 1];
            if (x >= 0)
                to[x] = sum * share;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Columns(ReadOnlySpan<float> from, Span<float> to, int count, int width, int height, int radius)
    {
        Span<float> sums = stackalloc float[count];
        var share = 1f / (2 * radius + 1);
        for (var y = -radius; y < height; y++)
        {
            if (y + radius < height)
                for (var x = 0; x < count; x++)
                    sums[x] += from[(y + radius) * width + x];
            if (y - radius - 1 >= 0)
                for (var x = 0; x < count; x++)
                    sums[x] -= from[(y - radius - 1) * width + x];
            if (y >= 0)
                for (var x = 0; x < count; x++)
                    to[y * width + x] = sums[x] * share;
        }
    }
}
