using System.Numerics;

namespace Engine;

/// <summary>Triangles in memory. The renderer uploads a mesh when it first draws it, and again after <see cref="Touch"/>.</summary>
public sealed class Mesh(string name, Vector3[] positions, Normal[] normals, Vector2[] uv, uint[] colors, int[] indices)
{
    public string Name => name;
    public Vector3[] Positions { get; private set; } = positions;
    public Normal[] Normals { get; private set; } = normals;
    public Vector2[] Uv { get; private set; } = uv;

    /// <summary>A second set of coordinates; empty where the material needs none.</summary>
    public Vector2[] Uv2 { get; init; } = [];

    /// <summary>Packed colours. In world meshes alpha is the surface: matte, glossy or glowing, see <see cref="Surface"/>.</summary>
    public uint[] Colors { get; private set; } = colors;

    /// <summary>Three a triangle, counter-clockwise seen from the front.</summary>
    public int[] Indices { get; private set; } = indices;

    /// <summary>Shown in its place while it moves and is small on the screen.</summary>
    public Mesh? FromAfar { get; init; }

    public Bounds Bounds { get; private set; } = Bounds.Around(positions);

    /// <summary>Rises with every change, so that a copy on the graphics card knows when it is old.</summary>
    public int Version { get; private set; }

    public void Touch()
    {
        Bounds = Bounds.Around(Positions);
        Version++;
    }
}
