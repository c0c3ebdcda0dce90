using System.Numerics;

namespace Engine;

/// <summary>
/// The soft shadow of something that moves: that of a box around it, thrown on the ground where it stands. One for each car
/// or person, on its topmost node.
/// </summary>
public sealed class GroundShadow : Component, IDrawn
{
    /// <summary>A plain square: the shader finds its corners.</summary>
    internal static readonly Mesh Mesh = new("shadow",
        [new(-1, 0, -1), new(1, 0, -1), new(1, 0, 1), new(-1, 0, 1)], new Normal[4], new Vector2[4], new uint[4], [0, 2, 1, 0, 3, 2]);
    internal static readonly Material Material = new("world_shadow") { DepthTest = false, DepthWrite = false, Transparent = true, Blend = Blend.Darken };

    Bounds? _box;

    /// <summary>In the node's own space. Measured around all that is shown below the node when first needed.</summary>
    public Bounds Box { get => _box ??= Measure(); set => _box = value; }

    /// <summary>Below 1 it is fainter, as that of something high in the air.</summary>
    public float Strength { get; init; } = 1;

    internal Matrix4x4 Matrix => Matrix4x4.CreateScale(Box.Size) * Matrix4x4.CreateTranslation(Box.Center) * Transform.WorldMatrix;

    internal override void OnSwitched(bool on) => Runtime.Current.World.GroundShadows.Switch(this, on);

    Bounds Measure()
    {
        Bounds? result = null;
        foreach (var renderer in Node.All<MeshRenderer>())
            if (renderer.Mesh is not null)
                result = result?.Union(renderer.BoundsIn(Transform)) ?? renderer.BoundsIn(Transform);
        return result ?? default;
    }
}
