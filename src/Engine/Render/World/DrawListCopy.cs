using System.Buffers;

namespace Engine;

/// <summary>The instances of a draw list on the graphics card.</summary>
sealed class DrawListCopy : IDisposable
{
    readonly GpuBuffer<DrawInstance> _instances = new();

    public void Update(DrawList list)
    {
        var count = 0;
        foreach (var group in list.Groups)
        {
            group.Offset = count;
            count += group.Count;
        }
        var room = ArrayPool<DrawInstance>.Shared.Rent(count);
        foreach (var group in list.Groups)
            group.Instances.CopyTo(room.AsSpan(group.Offset));
        _instances.Write(room.AsSpan(0, count));
        ArrayPool<DrawInstance>.Shared.Return(room);
    }

    /// <summary>Draws one group with the shader that is in use.</summary>
    public void Draw(DrawGroup group, GraphicsDevice device) =>
        device.Get(group.Mesh).Draw(_instances.Id, group.Offset * DrawInstance.Size, group.Count);

    public void Dispose() => _instances.Dispose();
}
