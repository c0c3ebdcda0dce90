using System.Numerics;

namespace Engine;

/// <summary>The box around a mesh: its own, or else the one that its node shows.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set; }

    Bounds? Box => (Mesh ?? Get<MeshRenderer>()?.Mesh)?.Bounds;

    private protected override float? MeetLocal(Vector3 origin, Vector3 direction) =>
        Box is { } box ? BoxCollider.Meet(box, origin, direction) : null;

    private protected override bool ContainsLocal(Vector3 point) => Box is { } box && box.Contains(point);
}
