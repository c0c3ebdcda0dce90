using System.Numerics;

namespace Engine;

/// <summary>The space that a camera or a light can see, for leaving out what lies outside.</summary>
readonly struct Frustum
{
    readonly Plane _left, _right, _bottom, _top, _near, _far;

    public Frustum(in Matrix4x4 m)
    {
        _left = new(m.M14 + m.M11, m.M24 + m.M21, m.M34 + m.M31, m.M44 + m.M41);
        _right = new(m.M14 - m.M11, m.M24 - m.M21, m.M34 - m.M31, m.M44 - m.M41);
        _bottom = new(m.M14 + m.M12, m.M24 + m.M22, m.M34 + m.M32, m.M44 + m.M42);
        _top = new(m.M14 - m.M12, m.M24 - m.M22, m.M34 - m.M32, m.M44 - m.M42);
        _near = new(m.M13, m.M23, m.M33, m.M43);
        _far = new(m.M14 - m.M13, m.M24 - m.M23, m.M34 - m.M33, m.M44 - m.M43);
    }

    /// <summary>Enlarges a part of a picture to all of it. The picture reaches from -1 to 1.</summary>
    public static Matrix4x4 Crop(Vector2 min, Vector2 max)
    {
        var scale = new Vector2(2) / (max - min);
        var shift = -(min + max) / 2 * scale;
        return new(scale.X, 0, 0, 0, 0, scale.Y, 0, 0, 0, 0, 1, 0, shift.X, shift.Y, 0, 1);
    }

    public bool Touches(in Bounds bounds)
    {
        var (center, half) = (bounds.Center, bounds.Size / 2);
        return Reaches(_left, center, half) && Reaches(_right, center, half) && Reaches(_bottom, center, half)
            && Reaches(_top, center, half) && Reaches(_near, center, half) && Reaches(_far, center, half);
    }

    public bool Touches(Vector3 center, float radius) =>
        Reaches(_left, center, radius) && Reaches(_right, center, radius) && Reaches(_bottom, center, radius)
        && Reaches(_top, center, radius) && Reaches(_near, center, radius) && Reaches(_far, center, radius);

    static bool Reaches(in Plane plane, Vector3 center, float radius) =>
        Plane.DotCoordinate(plane, center) >= -radius * plane.Normal.Length();

    static bool Reaches(in Plane plane, Vector3 center, Vector3 half) =>
        Plane.DotCoordinate(plane, center) + Vector3.Dot(Vector3.Abs(plane.Normal), half) >= 0;
}
