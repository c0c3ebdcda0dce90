using System.Numerics;

namespace Game;

/// <summary>A rectangle in which the camera tilts in its own way. Between the inner and the outer edge it goes over into the usual one.</summary>
/// <param name="Inner">Half the size of the inner rectangle along x and z, and of the outer one.</param>
public sealed record CameraAngleArea(Vector2 Center, Vector2 Inner, Vector2 Outer, Vector3 Angles)
{
    public bool Inside(Vector3 point) => Math.Abs(point.X - Center.X) < Outer.X && Math.Abs(point.Z - Center.Y) < Outer.Y;

    public Vector3 GetResultedAngle(Vector3 point, Vector3 defaultAngle) => Vector3.Lerp(Angles, defaultAngle,
        Math.Max(Share(Math.Abs(point.X - Center.X), Inner.X, Outer.X), Share(Math.Abs(point.Z - Center.Y), Inner.Y, Outer.Y)));

    static float Share(float distance, float inner, float outer) =>
        distance < inner || inner == outer ? 0 : Math.Clamp((distance - inner) / (outer - inner), 0, 1);
}
