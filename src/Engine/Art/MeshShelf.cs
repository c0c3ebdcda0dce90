using System.Collections.Concurrent;

namespace Engine;

/// <summary>Models for close-ups: shared by all views that show them, and kept only as long as one of them does.</summary>
public sealed class MeshShelf<TKey> where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, WeakReference<Mesh>> _meshes = [];

    public Mesh Get(TKey key, Func<Mesh> build) => MeshTray.Note(Find(key, build));

    Mesh Find(TKey key, Func<Mesh> build)
    {
        if (_meshes.TryGetValue(key, out var kept) && kept.TryGetTarget(out var shared))
            return shared;
        var mesh = build();
        // Another thread may have been quicker. Its mesh is in use already, so everybody gets that one.
        kept = _meshes.AddOrUpdate(key, _ => new(mesh), (_, other) => other.TryGetTarget(out shared) ? other : new(mesh));
        return kept.TryGetTarget(out shared) ? shared : mesh;
    }
}
