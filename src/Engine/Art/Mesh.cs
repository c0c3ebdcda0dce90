using System.Numerics;

namespace Engine;

/// <summary>Triangles that stay as they were built. The renderer uploads a mesh when it first draws it.</summary>
public sealed class Mesh(string name, Vector3[] positions, Normal[] normals, Vector2[] uv, uint[] colors, int[] indices)
{
    volatile Triangles? _triangles = new(positions, normals, uv, colors, indices);
    PackedTriangles? _packed;

    public string Name => name;
    public Vector3[] Positions => Triangles.Positions;
    public Normal[] Normals => Triangles.Normals;
    public Vector2[] Uv => Triangles.Uv;

    /// <summary>Packed colours. In world meshes alpha is the surface: matte, glossy or glowing, see <see cref="Surface"/>.</summary>
    public uint[] Colors => Triangles.Colors;

    /// <summary>Three a triangle, counter-clockwise seen from the front.</summary>
    public int[] Indices => Triangles.Indices;

    /// <summary>A plainer mesh, shown in place of this one while it moves and is small on the screen.</summary>
    public Mesh? FromAfar { get; init; }

    public Bounds Bounds { get; } = Bounds.Around(positions);

    /// <summary>
    /// All arrays at once. Loops over many corners start here: each of the properties above may have to unpack a packed mesh again.
    /// </summary>
    internal Triangles Triangles => _triangles ?? _packed!.Unpack();

    internal bool IsPacked => _packed is not null;

    /// <summary>Compresses a mesh that is built long before it is shown. It can be used as before.</summary>
    public Mesh Pack()
    {
        FromAfar?.Pack();
        _packed ??= new(Triangles);
        _triangles = null;
        return this;
    }
}
