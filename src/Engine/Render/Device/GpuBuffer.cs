using Raylib_cs;

namespace Engine;

/// <summary>Memory on the graphics card that is written anew every frame and grows when needed.</summary>
sealed unsafe class GpuBuffer<T> : IDisposable where T : unmanaged
{
    int _capacity;

    public uint Id { get; private set; }

    public void Write(ReadOnlySpan<T> data, int at = 0)
    {
        fixed (T* pointer = data)
            Rlgl.UpdateVertexBuffer(Id, pointer, data.Length * sizeof(T), at * sizeof(T));
    }

    /// <summary>Makes room for so many entries. What was written before may be gone.</summary>
    public void Reserve(int count)
    {
        if (count <= _capacity)
            return;
        Dispose();
        _capacity = Math.Max(256, count + count / 2);
        Id = Rlgl.LoadVertexBuffer(null, _capacity * sizeof(T), true);
    }

    public void Dispose()
    {
        if (Id != 0)
            Rlgl.UnloadVertexBuffer(Id);
        Id = 0;
        _capacity = 0;
    }
}
