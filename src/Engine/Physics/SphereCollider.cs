using System.Numerics;

namespace Engine;

public sealed class SphereCollider : Collider
{
    public Vector3 Center { get; set; }
    public float Radius { get; set; } = .5f;

    private protected override float? MeetLocal(Vector3 origin, Vector3 direction)
    {
        var toOrigin = origin - Center;
        var a = direction.LengthSquared();
        var b = Vector3.Dot(toOrigin, direction);
        var inner = b * b - a * (toOrigin.LengthSquared() - Radius * Radius);
        if (inner < 0)
            return null;
        var enter = (-b - MathF.Sqrt(inner)) / a;
        return enter >= 0 ? enter : null;
    }
}
