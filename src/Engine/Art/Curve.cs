namespace Engine;

/// <summary>A number that changes along a smooth line through its keys, which are in the order of time. Before the first and after the last it stays.</summary>
public sealed class Curve(params ReadOnlySpan<CurveKey> keys)
{
    readonly CurveKey[] _keys = keys.ToArray();

    public float Length => _keys[^1].Time;

    /// <summary>From one value to another in a straight line, within a time of 1.</summary>
    public static Curve Line(float from, float to) => new(new(0, from, to - from, to - from), new(1, to, to - from, to - from));

    public float At(float time)
    {
        if (time <= _keys[0].Time)
            return _keys[0].Value;
        for (var i = 1; i < _keys.Length; i++)
        {
            if (time >= _keys[i].Time)
                continue;
            var (a, b) = (_keys[i - 1], _keys[i]);
            var span = b.Time - a.Time;
            var t = (time - a.Time) / span;
            var (t2, t3) = (t * t, t * t * t);
            return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Out + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.In;
        }
        return _keys[^1].Value;
    }
}

/// <summary>A point of a curve, with the slopes at which the line arrives and leaves.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
