using System.Numerics;

namespace Engine;

/// <summary>How a camera sees a single model.</summary>
/// <param name="Yaw">From where it looks: around the model,</param>
/// <param name="Pitch">and down at it, in degrees.</param>
/// <param name="Middle">What it looks at,</param>
/// <param name="Width">and how much of it fits into the width of the picture, in metres.</param>
/// <param name="Aspect">The width of the picture, divided by its height.</param>
public readonly record struct CloseUp(float Yaw, float Pitch, float FieldOfView, Vector3 Middle, float Width, float Aspect)
{
    public Quaternion Rotation => Rotations.Euler(Pitch, Yaw);
    public float Distance => Width / Aspect / 2 / MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
    public Vector3 Eye => Middle - Distance * Vector3.Transform(-Vector3.UnitZ, Rotation);

    /// <summary>Looks at all points from the same side, as closely as the picture allows.</summary>
    public CloseUp Frame(IReadOnlyCollection<Vector3> points)
    {
        var framed = this;
        // What is nearer looks larger, so that a better place for the camera is found step by step.
        for (var step = 0; step < 6 && points.Count > 0; step++)
        {
            var (min, max) = framed.BoxOf(points);
            framed = framed.Moved((min + max) / 2) with { Width = Math.Max(max.X - min.X, (max.Y - min.Y) * Aspect) };
        }
        return framed;
    }

    /// <summary>Puts the lowest of them on the lower edge of the picture.</summary>
    public CloseUp Ground(IReadOnlyCollection<Vector3> points) => Moved(new(0, BoxOf(points).Min.Y + Width / Aspect / 2));

    CloseUp Moved(Vector2 way) => this with { Middle = Middle + Vector3.Transform(new(way, 0), Rotation) };

    /// <summary>What the points take of the picture, from its middle.</summary>
    (Vector2 Min, Vector2 Max) BoxOf(IReadOnlyCollection<Vector3> points)
    {
        var (toCamera, distance) = (Quaternion.Conjugate(Rotation), Distance);
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var point in points)
        {
            var seen = Vector3.Transform(point - Middle, toCamera);
            var flat = new Vector2(seen.X, seen.Y) * distance / (distance - seen.Z);
            (min, max) = (Vector2.Min(min, flat), Vector2.Max(max, flat));
        }
        return (min, max);
    }
}
