using System.Numerics;

namespace Engine;

public sealed class BoxCollider : Collider
{
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    Bounds Box => new(Center - Size / 2, Center + Size / 2);

    private protected override float? MeetLocal(Vector3 origin, Vector3 direction) => Meet(Box, origin, direction);

    internal static float? Meet(Bounds box, Vector3 origin, Vector3 direction)
    {
        var (enter, leave) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var (toMin, toMax) = (box.Min[axis] - origin[axis], box.Max[axis] - origin[axis]);
            if (direction[axis] == 0)
            {
                if (toMin > 0 || toMax < 0)
                    return null;
                continue;
            }
            var (a, b) = (toMin / direction[axis], toMax / direction[axis]);
            (enter, leave) = (Math.Max(enter, Math.Min(a, b)), Math.Min(leave, Math.Max(a, b)));
        }
        return enter >= 0 && enter <= leave ? enter : null;
    }
}
