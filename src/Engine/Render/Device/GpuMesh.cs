using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>A mesh's copy on the graphics card, in parts that 16-bit indices can address.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    const int MaxVertices = 65_535;
    const int TenBits = 0x8D9F;

    readonly ConcurrentQueue<Action> _released = Gpu.Released;
    readonly List<Part> _parts = [];

    public GpuMesh(Mesh mesh)
    {
        var triangles = mesh.Triangles;
        if (triangles.Positions.Length <= MaxVertices)
            AddPart(triangles, null, Array.ConvertAll(triangles.Indices, static index => (ushort)index));
        else
            Split(triangles);
    }

    ~GpuMesh() => _released.Enqueue(Dispose);

    /// <summary>Counted by the graphics device.</summary>
    public float SecondsUnused { get; set; }

    /// <summary>Draws copies of the mesh, one for each of the instances, which start at an offset in a buffer.</summary>
    public void Draw(uint instances, int offset, int count)
    {
        foreach (var part in _parts)
        {
            Rlgl.EnableVertexArray(part.Array);
            DrawInstance.Bind(instances, offset);
            Rlgl.DrawVertexArrayElementsInstanced(0, part.IndexCount, null, count);
        }
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        foreach (var part in _parts)
        {
            Rlgl.UnloadVertexArray(part.Array);
            Rlgl.UnloadVertexBuffer(part.Vertices);
            Rlgl.UnloadVertexBuffer(part.Indices);
        }
        _parts.Clear();
        GC.SuppressFinalize(this);
    }

    void Split(Triangles triangles)
    {
        var places = new Dictionary<int, ushort>();
        var vertices = new List<int>();
        var indices = new List<ushort>();
        for (var i = 0; i < triangles.Indices.Length; i += 3)
        {
            for (var corner = 0; corner < 3; corner++)
            {
                var vertex = triangles.Indices[i + corner];
                if (!places.TryGetValue(vertex, out var place))
                {
                    places[vertex] = place = (ushort)vertices.Count;
                    vertices.Add(vertex);
                }
                indices.Add(place);
            }
            if (vertices.Count <= MaxVertices - 3 && i + 3 < triangles.Indices.Length)
                continue;
            AddPart(triangles, [.. vertices], [.. indices]);
            places.Clear();
            vertices.Clear();
            indices.Clear();
        }
    }

    /// <param name="vertices">Those of the part, or null for all.</param>
    void AddPart(Triangles triangles, int[]? vertices, ushort[] indices)
    {
        var (positions, normals, uv, colors) = (triangles.Positions, triangles.Normals, triangles.Uv, triangles.Colors);
        using var room = new Scratch<Vertex>(vertices?.Length ?? positions.Length);
        var data = room.Span;
        for (var i = 0; i < data.Length; i++)
        {
            var from = vertices is null ? i : vertices[i];
            data[i] = new(positions[from], normals[from], uv[from], colors[from]);
        }

        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint vertexBuffer, indexBuffer;
        fixed (Vertex* pointer = data)
            vertexBuffer = Rlgl.LoadVertexBuffer(pointer, data.Length * sizeof(Vertex), false);
        Attribute(0, 3, Rlgl.FLOAT, 0);
        Attribute(1, 4, TenBits, 12);
        Attribute(2, 2, Rlgl.FLOAT, 16);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, 24);
        fixed (ushort* pointer = indices)
            indexBuffer = Rlgl.LoadVertexBufferElement(pointer, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        _parts.Add(new(array, vertexBuffer, indexBuffer, indices.Length));
    }

    static void Attribute(uint index, int size, int type, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, type, type is Rlgl.UNSIGNED_BYTE or TenBits, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    readonly record struct Part(uint Array, uint Vertices, uint Indices, int IndexCount);

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    readonly record struct Vertex(Vector3 Position, Normal Normal, Vector2 Uv, uint Color);
}
