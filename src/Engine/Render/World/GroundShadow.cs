using System.Numerics;

namespace Engine;

/// <summary>
/// The soft shadow of something that moves: that of a box around it, thrown on the ground where it stands. One for each car
/// or person, on its topmost node.
/// </summary>
public sealed class GroundShadow : Component
{
    Bounds? _box;

    /// <summary>In the node's own space. Measured around all that is shown below the node when first needed.</summary>
    public Bounds Box { get => _box ??= Measure(); set => _box = value; }

    internal Matrix4x4 Matrix => Matrix4x4.CreateScale(Box.Size) * Matrix4x4.CreateTranslation(Box.Center) * Transform.WorldMatrix;

    protected internal override void OnEnable() => Runtime.Current.World.GroundShadows.Add(this);
    protected internal override void OnDisable() => Runtime.Current.World.GroundShadows.Remove(this);

    Bounds Measure()
    {
        Bounds? result = null;
        foreach (var renderer in Node.All<MeshRenderer>())
            if (renderer.Mesh is not null)
                result = result?.Union(renderer.BoundsIn(Transform)) ?? renderer.BoundsIn(Transform);
        return result ?? default;
    }
}
