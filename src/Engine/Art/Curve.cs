namespace Engine;

/// <summary>
/// A number that changes along a smooth line through its keys, which are in the order of time. Before the first key and after the last it
/// is constant.
/// </summary>
public sealed class Curve(params ReadOnlySpan<CurveKey> keys)
{
    readonly CurveKey[] _keys = keys.ToArray();

    /// <summary>From one value to another in a straight line, within a time of 1.</summary>
    public static Curve Line(float from, float to) => new(new(0, from, to - from, to - from), new(1, to, to - from, to - from));

    /// <summary>Through all points, level at the highest and lowest ones. A loop goes on after its last point as from its first.</summary>
    public static Curve Through(ReadOnlySpan<(float Time, float Value)> points, bool loops = false)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            var (time, value) = points[i];
            var slope = loops && points.Length > 2
                ? Mean(i > 0 ? Slope(points[i - 1], points[i]) : Slope(points[^2], points[^1]),
                    i < points.Length - 1 ? Slope(points[i], points[i + 1]) : Slope(points[0], points[1]))
                : i > 0 && i < points.Length - 1 ? Mean(Slope(points[i - 1], points[i]), Slope(points[i], points[i + 1])) : 0;
            keys[i] = new(time, value, slope, slope);
        }
        return new(keys);

        static float Slope((float Time, float Value) a, (float Time, float Value) b) => (b.Value - a.Value) / (b.Time - a.Time);

        // The harmonic mean never lets the line swing beyond its points.
        static float Mean(float before, float after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    public float At(float time)
    {
        if (time <= _keys[0].Time)
            return _keys[0].Value;
        if (time >= _keys[^1].Time)
            return _keys[^1].Value;
        int before = 0, after = _keys.Length - 1;
        while (after - before > 1)
        {
            var middle = (before + after) / 2;
            if (_keys[middle].Time <= time)
                before = middle;
            else
                after = middle;
        }
        ref readonly var a = ref _keys[before];
        ref readonly var b = ref _keys[after];
        var span = b.Time - a.Time;
        var t = (time - a.Time) / span;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Out + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.In;
    }
}

/// <summary>A point of a curve, with the slopes at which the line arrives and leaves.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
