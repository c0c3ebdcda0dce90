namespace Engine;

/// <summary>The instances of a draw list on the graphics card.</summary>
sealed class DrawListCopy : IDisposable
{
    readonly GpuBuffer<DrawInstance> _instances = new();
    int _version = -1;

    public void Update(DrawList list)
    {
        if (_version == list.Version)
            return;
        _version = list.Version;
        var count = 0;
        foreach (var group in list.Groups)
            count += group.Count;
        _instances.Reserve(count);
        var at = 0;
        foreach (var group in list.Groups)
        {
            if (group.Count > 0)
                _instances.Write(group.Instances, at);
            at += group.Count;
        }
    }

    /// <summary>Draws all groups for which the pass has a shader.</summary>
    public void Draw(DrawList list, ScenePass pass)
    {
        var at = 0;
        foreach (var group in list.Groups)
        {
            if (group.Count > 0 && pass.Use(group.Material, group.Mirrored))
                pass.Device.Get(group.Mesh).Draw(_instances.Id, at * 64, group.Count);
            at += group.Count;
        }
    }

    public void Dispose() => _instances.Dispose();
}
