using System.Numerics;

namespace Engine;

/// <summary>Shows a mesh at its node.</summary>
public sealed class MeshRenderer : Component, IDrawn
{
    Mesh? _mesh;
    Material _material = StandardMaterials.Solid;
    Color _tint = Color.White;
    bool _castsShadow = true;

    public Mesh? Mesh { get => _mesh; set => Set(ref _mesh, value); }

    /// <summary>Often shared: a change of its values shows on all renderers that have it.</summary>
    public Material Material { get => _material; set => Set(ref _material, value); }

    /// <summary>Colours the parts of the mesh that take a tint.</summary>
    public Color Tint { get => _tint; set => Set(ref _tint, value); }

    public bool CastsShadow { get => _castsShadow; set => Set(ref _castsShadow, value); }

    /// <summary>What glows on it lights what is around it, as long as it rests.</summary>
    public bool CastsLight { get; set; } = true;

    /// <summary>Not drawn, although everything else about it goes on.</summary>
    public bool ForcedOff { get; set; }

    /// <summary>Seldom stands still. What is expected to rest is drawn into the kept picture of the level, which is dear to change.</summary>
    public bool Moves { get; set; }

    /// <summary>Once it stands still, it stays so for long: it rests at once, and has its full shadow.</summary>
    public bool Settles { get; set; }

    /// <summary>See-through, but with nothing solid behind it: it is kept with what rests, instead of being drawn in every frame.</summary>
    public bool IsBackdrop { get; set; }

    /// <summary>Place in the drawing order of see-through things.</summary>
    public int Order { get; set; }

    /// <summary>In the world. Right for inactive nodes too.</summary>
    public Bounds Bounds => BoundsIn(null);

    internal int Version { get; private set; }

    /// <summary>The box around the mesh in another node's space.</summary>
    public Bounds BoundsIn(Transform? space)
    {
        var matrix = Transform.WorldMatrix;
        if (space is not null && Matrix4x4.Invert(space.WorldMatrix, out var toSpace))
            matrix *= toSpace;
        return Mesh?.Bounds.Transformed(matrix) ?? new(matrix.Translation, matrix.Translation);
    }

    internal override void OnSwitched(bool on) => Runtime.Current.World.Meshes.Switch(this, on);

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Version++;
    }
}
