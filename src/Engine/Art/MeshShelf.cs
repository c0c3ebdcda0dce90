using System.Collections.Concurrent;

namespace Engine;

/// <summary>Models for close-ups: shared by all who show them, and kept no longer than somebody does.</summary>
public sealed class MeshShelf<TKey> where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, WeakReference<Mesh>> _meshes = [];

    public Mesh Get(TKey key, Func<Mesh> build)
    {
        if (_meshes.TryGetValue(key, out var kept) && kept.TryGetTarget(out var mesh))
            return mesh;
        _meshes[key] = new(mesh = build());
        return mesh;
    }
}
