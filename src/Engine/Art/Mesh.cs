using System.Numerics;

namespace Engine;

/// <summary>Triangles in memory. The renderer uploads a mesh when it first draws it, and again after <see cref="Touch"/>.</summary>
public sealed class Mesh(string name, Vector3[] positions, Normal[] normals, Vector2[] uv, uint[] colors, int[] indices)
{
    volatile Triangles? _triangles = new(positions, normals, uv, colors, indices);
    PackedTriangles? _packed;

    public string Name => name;
    public Vector3[] Positions => Triangles.Positions;
    public Normal[] Normals => Triangles.Normals;
    public Vector2[] Uv => Triangles.Uv;

    /// <summary>A second set of coordinates; empty where the material needs none.</summary>
    public Vector2[] Uv2 { get; init; } = [];

    /// <summary>Packed colours. In world meshes alpha is the surface: matte, glossy or glowing, see <see cref="Surface"/>.</summary>
    public uint[] Colors => Triangles.Colors;

    /// <summary>Three a triangle, counter-clockwise seen from the front.</summary>
    public int[] Indices => Triangles.Indices;

    /// <summary>Shown in its place while it moves and is small on the screen.</summary>
    public Mesh? FromAfar { get; init; }

    public Bounds Bounds { get; private set; } = Bounds.Around(positions);

    /// <summary>Rises with every change, so that a copy on the graphics card knows when it is old.</summary>
    public int Version { get; private set; }

    /// <summary>All of it at once, for whoever goes through every corner: a packed mesh is unpacked for him.</summary>
    internal Triangles Triangles => _triangles ?? _packed!.Unpack();

    internal bool IsPacked => _packed is not null;

    /// <summary>For one that is built before anybody looks at it. It can be used as before, but no longer changed.</summary>
    public Mesh Pack()
    {
        FromAfar?.Pack();
        _packed ??= new(Triangles);
        _triangles = null;
        return this;
    }

    public void Touch()
    {
        Bounds = Bounds.Around(Positions);
        Version++;
    }
}
