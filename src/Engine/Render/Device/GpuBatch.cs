using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine;

/// <summary>A batch's copy on the graphics card, written again when the batch has changed.</summary>
sealed unsafe class GpuBatch : IDisposable
{
    /// <summary>As many pictures as 16-bit indices reach with four corners each.</summary>
    public const int Reach = 16_384;

    readonly ConcurrentQueue<Action> _released = Gpu.Released;
    readonly GpuBuffer<QuadCorner> _corners = new();
    readonly uint _array = Rlgl.LoadVertexArray();
    int _version = -1, _base;

    ~GpuBatch() => _released.Enqueue(Dispose);

    /// <summary>An index buffer that serves all batches: two triangles for every four corners.</summary>
    public static uint MakeIndices()
    {
        var indices = new ushort[Reach * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        // Strict drivers know an index buffer only within a vertex array, and none is open yet. To the memory itself it makes no difference.
        fixed (ushort* pointer = indices)
            return Rlgl.LoadVertexBuffer(pointer, indices.Length * sizeof(ushort), false);
    }

    public void Open(QuadBatch batch, uint indices)
    {
        Rlgl.EnableVertexArray(_array);
        if (_version != batch.Version)
        {
            _corners.Write(batch.Corners);
            _version = batch.Version;
            Rlgl.EnableVertexBufferElement(indices);
            _base = -1;
        }
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        while (count > 0)
        {
            var start = first / Reach * Reach;
            if (start != _base)
                Point(start);
            var part = Math.Min(count, start + Reach - first);
            Rlgl.DrawVertexArrayElements((first - start) * 6, part * 6, null);
            first += part;
            count -= part;
        }
    }

    public void Dispose()
    {
        _corners.Dispose();
        Rlgl.UnloadVertexArray(_array);
        GC.SuppressFinalize(this);
    }

    void Point(int start)
    {
        _base = start;
        Rlgl.EnableVertexBuffer(_corners.Id);
        Attribute(0, 3, Rlgl.FLOAT, 0);
        Attribute(1, 2, Rlgl.FLOAT, 12);
        Attribute(2, 2, Rlgl.FLOAT, 20);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, 28);

        void Attribute(uint index, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, type, type == Rlgl.UNSIGNED_BYTE, sizeof(QuadCorner), start * 4 * sizeof(QuadCorner) + offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }
}
