using System.Collections.Concurrent;

namespace Engine;

/// <summary>Models for close-ups: shared by all who show them, and kept no longer than somebody does.</summary>
public sealed class MeshShelf<TKey> where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, WeakReference<Mesh>> _meshes = [];

    public Mesh Get(TKey key, Func<Mesh> build) => MeshTray.Note(Find(key, build));

    Mesh Find(TKey key, Func<Mesh> build)
    {
        if (_meshes.TryGetValue(key, out var kept) && kept.TryGetTarget(out var shared))
            return shared;
        var mesh = build();
        // Whoever was quicker on another thread has already shown his.
        kept = _meshes.AddOrUpdate(key, _ => new(mesh), (_, other) => other.TryGetTarget(out shared) ? other : new(mesh));
        return kept.TryGetTarget(out shared) ? shared : mesh;
    }
}
