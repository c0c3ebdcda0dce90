using Raylib_cs;

namespace Engine;

/// <summary>Memory on the graphics card whose content is sent anew whenever it has changed.</summary>
sealed unsafe class GpuBuffer<T> : IDisposable where T : unmanaged
{
    /// <summary>Stays the same, however long the content.</summary>
    public uint Id { get; } = Rlgl.LoadVertexBuffer(null, 0, true);

    public void Write(ReadOnlySpan<T> content)
    {
        if (!content.IsEmpty)
            Gpu.Refill(Id, content);
    }

    public void Dispose() => Rlgl.UnloadVertexBuffer(Id);
}
