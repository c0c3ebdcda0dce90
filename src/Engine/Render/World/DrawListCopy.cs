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
        _instances.Reserve(count);
        foreach (var group in list.Groups)
            if (group.Count > 0)
                _instances.Write(group.Instances, group.Offset);
    }

    /// <summary>Draws one group with the shader that is in use.</summary>
    public void Draw(DrawGroup group, GraphicsDevice device) =>
        device.Get(group.Mesh).Draw(_instances.Id, group.Offset * DrawInstance.Size, group.Count);

    public void Dispose() => _instances.Dispose();
}
