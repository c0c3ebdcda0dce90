using System.Numerics;

namespace Engine;

/// <summary>A shape in its node's space that rays meet while it is enabled.</summary>
public abstract class Collider : Component
{
    internal float? Meet(Ray ray)
    {
        if (!Matrix4x4.Invert(Transform.WorldMatrix, out var toLocal))
            return null;
        // The direction keeps its stretched length, so that distances stay those of the world.
        return MeetLocal(Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
    }

    /// <summary>How many times the direction leads from the origin to the shape.</summary>
    private protected abstract float? MeetLocal(Vector3 origin, Vector3 direction);

    internal override void OnSwitched(bool on) => Runtime.Current.Physics.Colliders.Switch(this, on);
}
