using System.Numerics;

namespace Engine;

/// <summary>Solid things to be drawn, sorted into few draw calls. It is filled without a graphics card and without allocating.</summary>
sealed class DrawList
{
    const int MaxIdle = 100;

    readonly Dictionary<(Mesh, Material, bool), DrawGroup> _byKind = [];
    readonly List<DrawGroup> _groups = [];

    public List<DrawGroup> Groups => _groups;
    public bool IsEmpty => _groups.TrueForAll(static group => group.Count == 0);

    public void Clear()
    {
        for (var i = _groups.Count - 1; i >= 0; i--)
        {
            var group = _groups[i];
            group.Clear();
            if (group.Idle < MaxIdle)
                continue;
            _byKind.Remove((group.Mesh, group.Material, group.Mirrored));
            _groups.RemoveAt(i);
        }
    }

    public void Add(Mesh mesh, Material material, in Matrix4x4 matrix, Color tint)
    {
        var mirrored = IsMirrored(matrix);
        if (!_byKind.TryGetValue((mesh, material, mirrored), out var group))
        {
            _byKind[(mesh, material, mirrored)] = group = new(mesh, material, mirrored);
            _groups.Add(group);
        }
        group.Add(matrix, tint);
    }

    static bool IsMirrored(in Matrix4x4 m) =>
        Vector3.Dot(Vector3.Cross(new(m.M11, m.M12, m.M13), new(m.M21, m.M22, m.M23)), new(m.M31, m.M32, m.M33)) < 0;
}
