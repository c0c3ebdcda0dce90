using System.Numerics;

namespace Art;

/// <summary>Where the road runs: its middle, and everything that keeps a distance from it.</summary>
public sealed class RoadCourse
{
    public const float HalfWidth = 3.75f;

    /// <summary>From the middle of the road to the middle of a lane.</summary>
    public const float Lane = 1.8f;

    /// <summary>The longest stretch that is drawn and driven as one piece.</summary>
    const float Piece = 4;

    readonly RoadPoint[] _points;
    readonly float[] _slopes;

    /// <param name="points">From north to south. Before the first and after the last the road goes straight north and south.</param>
    public RoadCourse(params IEnumerable<RoadPoint> points)
    {
        _points = [.. points];
        _slopes = new float[_points.Length];
        for (var i = 1; i < _points.Length; i++)
            if (_points[i].Z <= _points[i - 1].Z)
                throw new ArgumentException("The points of a road run from north to south", nameof(points));
        for (var i = 1; i < _points.Length - 1; i++)
            _slopes[i] = (_points[i + 1].X - _points[i - 1].X) / (_points[i + 1].Z - _points[i - 1].Z);
    }

    /// <summary>What its lanes go round, if anything.</summary>
    public Island? Island { get; init; }

    public float X(float z)
    {
        if (_points.Length == 0)
            return 0;
        var next = 0;
        while (next < _points.Length && _points[next].Z <= z)
            next++;
        if (next == 0 || next == _points.Length)
            return _points[next == 0 ? 0 : ^1].X;
        var (a, b, span, t) = Between(next, z);
        return a.X + t * t * (3 - 2 * t) * (b.X - a.X) + t * (1 - t) * span * ((1 - t) * _slopes[next - 1] - t * _slopes[next]);
    }

    /// <summary>How far the road moves east on a metre to the south.</summary>
    public float Slope(float z) => (X(z + .05f) - X(z - .05f)) / .1f;

    /// <summary>The point at a distance east of the road's middle, measured across the road.</summary>
    public Vector3 At(float east, float z, float y = 0)
    {
        var slope = Slope(z);
        return new(X(z) + east * MathF.Sqrt(1 + slope * slope) + Aside(east, z), y, z);
    }

    /// <summary>Metres by which an island moves a place beside the middle of the road to the east, or below 0 to the west.</summary>
    public float Aside(float east, float z) => Island is null ? 0 : MathF.Sign(east) * Island.Aside(z);

    /// <summary>The direction of the road, towards the south; or that of a lane so far east of its middle.</summary>
    public Vector3 Direction(float z, float east = 0) => Vector3.Normalize(new(Slope(z) + (Aside(east, z + .05f) - Aside(east, z - .05f)) / .1f, 0, 1));

    /// <summary>How wide the road turns; infinite where it is straight.</summary>
    public float Radius(float z)
    {
        var turn = Vector3.Distance(Direction(z - .5f), Direction(z + .5f));
        return turn == 0 ? float.PositiveInfinity : MathF.Sqrt(1 + Slope(z) * Slope(z)) / turn;
    }

    /// <summary>Cuts a stretch into pieces short enough to follow every bend; a straight one stays whole.</summary>
    public IEnumerable<float> Cut(float from, float to)
    {
        var count = IsStraight(from, to) ? 1 : (int)MathF.Ceiling(Math.Abs(to - from) / Piece);
        for (var i = 0; i <= count; i++)
            yield return float.Lerp(from, to, (float)i / count);
    }

    bool IsStraight(float from, float to) => Island?.Touches(from, to) != true &&
        (_points.Length == 0 || Math.Max(from, to) <= _points[0].Z || Math.Min(from, to) >= _points[^1].Z);

    (RoadPoint From, RoadPoint To, float Span, float T) Between(int next, float z)
    {
        var (a, b) = (_points[next - 1], _points[next]);
        return (a, b, b.Z - a.Z, (z - a.Z) / (b.Z - a.Z));
    }
}
