using System.Numerics;

namespace Engine;

/// <summary>
/// A smooth way through anchors, measured by distance: equal steps along it are equally long. Asking it costs no memory
/// and hardly any time, so cars may do it in every frame.
/// </summary>
public sealed class BezierPath
{
    /// <summary>Parts of equal length into which each curve is divided.</summary>
    const int Parts = 32;

    /// <summary>Chords that measure one part.</summary>
    const int Chords = 8;

    readonly Vector3[] _points;
    readonly float[] _starts;
    readonly Mark[] _marks;

    /// <param name="points">Anchor, control, control, anchor and so on.</param>
    public BezierPath(ReadOnlySpan<Vector3> points)
    {
        if (points.Length < 4 || points.Length % 3 != 1)
            throw new ArgumentException($"{points.Length} points make no path", nameof(points));
        _points = points.ToArray();
        _starts = new float[points.Length / 3];
        _marks = new Mark[_starts.Length * (Parts + 1)];
        Measure();
    }

    public float Length { get; private set; }

    /// <param name="goesOn">Before the start and past the end, the way goes straight on, and doesn't stop.</param>
    public Vector3 PointAt(float distance, bool goesOn = false)
    {
        var inside = Math.Clamp(distance, 0, Length);
        var (from, to, length, t) = Find(inside);
        var point = Vector3.Lerp(from.Point, to.Point, t * t * (3 - 2 * t))
            + t * (1 - t) * length * ((1 - t) * from.Direction - t * to.Direction);
        return goesOn && inside != distance ? point + DirectionAt(inside) * (distance - inside) : point;
    }

    /// <summary>The direction of travel, of length 1.</summary>
    public Vector3 DirectionAt(float distance)
    {
        var (from, to, length, t) = Find(Math.Clamp(distance, 0, Length));
        if (length <= 0)
            return from.Direction;
        var slope = 6 * t * (1 - t) / length * (to.Point - from.Point)
            + (1 - t) * (1 - 3 * t) * from.Direction + t * (3 * t - 2) * to.Direction;
        return Vector3.Normalize(slope);
    }

    /// <summary>Looks along the path with the head up, or back along it.</summary>
    public Quaternion RotationAt(float distance, bool backwards = false)
    {
        var direction = DirectionAt(distance);
        return Rotations.Look(backwards ? -direction : direction);
    }

    /// <summary>The marks around a distance, the length between them, and the place there from 0 to 1.</summary>
    (Mark From, Mark To, float Length, float T) Find(float distance)
    {
        var curve = Array.BinarySearch(_starts, distance);
        if (curve < 0)
            curve = Math.Max(0, ~curve - 1);
        var length = ((curve + 1 < _starts.Length ? _starts[curve + 1] : Length) - _starts[curve]) / Parts;
        var place = length > 0 ? Math.Clamp((distance - _starts[curve]) / length, 0, Parts) : 0;
        var part = Math.Min((int)place, Parts - 1);
        var mark = curve * (Parts + 1) + part;
        return (_marks[mark], _marks[mark + 1], length, place - part);
    }

    (Vector3, Vector3, Vector3, Vector3) Corners(int curve)
    {
        var first = curve * 3;
        return (_points[first], _points[first + 1], _points[first + 2], _points[first + 3]);
    }

    Vector3 Point(int curve, float t)
    {
        var (a, b, c, d) = Corners(curve);
        var s = 1 - t;
        return s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
    }

    Vector3 Direction(int curve, float t)
    {
        const float nudge = .01f;
        var slope = Slope(curve, t);
        // A control on its anchor leaves the curve without a slope there, but not beside it.
        if (slope.LengthSquared() < 1e-8f)
            slope = Slope(curve, t < .5f ? t + nudge : t - nudge);
        return slope.LengthSquared() > 0 ? Vector3.Normalize(slope) : -Vector3.UnitZ;
    }

    Vector3 Slope(int curve, float t)
    {
        var (a, b, c, d) = Corners(curve);
        var s = 1 - t;
        return s * s * (b - a) + 2 * s * t * (c - b) + t * t * (d - c);
    }

    /// <summary>Sets marks at equal distances along each curve.</summary>
    void Measure()
    {
        const int count = Parts * Chords;
        Span<float> distances = stackalloc float[count + 1];
        Length = 0;
        for (var curve = 0; curve < _starts.Length; curve++)
        {
            _starts[curve] = Length;
            distances[0] = 0;
            var last = Point(curve, 0);
            for (var i = 1; i <= count; i++)
            {
                var next = Point(curve, (float)i / count);
                distances[i] = distances[i - 1] + Vector3.Distance(last, next);
                last = next;
            }

            var chord = 0;
            for (var part = 0; part <= Parts; part++)
            {
                var distance = distances[count] * part / Parts;
                while (chord < count - 1 && distances[chord + 1] < distance)
                    chord++;
                var length = distances[chord + 1] - distances[chord];
                var rest = length > 0 ? Math.Clamp((distance - distances[chord]) / length, 0, 1) : 0;
                var t = (chord + rest) / count;
                _marks[curve * (Parts + 1) + part] = new(Point(curve, t), Direction(curve, t));
            }
            Length += distances[count];
        }
    }

    readonly record struct Mark(Vector3 Point, Vector3 Direction);
}
