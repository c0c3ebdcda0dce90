using System.Numerics;

namespace Engine;

/// <summary>Copies of one mesh in one material: a single draw call.</summary>
sealed class DrawGroup(Mesh mesh, Material material, bool mirrored)
{
    DrawInstance[] _instances = new DrawInstance[4];

    public Mesh Mesh => mesh;
    public Material Material => material;

    /// <summary>Turned inside out by a negative scale.</summary>
    public bool Mirrored => mirrored;

    public int Count { get; private set; }

    /// <summary>Where the instances begin in the list's copy on the graphics card.</summary>
    public int Offset { get; set; }

    public ReadOnlySpan<DrawInstance> Instances => _instances.AsSpan(0, Count);

    /// <summary>How often in a row the list was filled without this group.</summary>
    public int Idle { get; private set; }

    public void Clear()
    {
        Idle = Count == 0 ? Idle + 1 : 0;
        Count = 0;
    }

    public void Add(in Matrix4x4 matrix, Color tint)
    {
        if (Count == _instances.Length)
            Array.Resize(ref _instances, Count * 2);
        _instances[Count++] = new(matrix, tint);
    }
}
