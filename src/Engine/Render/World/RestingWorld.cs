namespace Engine;

/// <summary>All that stands still, and where it changed lately, so that only those parts of a picture are drawn again.</summary>
sealed class RestingWorld
{
    public static readonly Bounds Everywhere = new(new(-1e5f), new(1e5f));

    /// <summary>Changes that are known one by one: some people move all their limbs in a frame.</summary>
    const int Memory = 512;

    readonly HashSet<Placement> _placements = [];
    readonly Queue<Bounds> _changes = [];

    public HashSet<Placement> Placements => _placements;

    /// <summary>The number of changes so far.</summary>
    public int Version { get; private set; }

    /// <summary>The number of those that changed a shadow, too.</summary>
    public int ShadowVersion { get; private set; }

    /// <summary>The number of those that may have changed the light around them.</summary>
    public int LightVersion { get; private set; }

    public void Add(Placement placement)
    {
        if (_placements.Add(placement))
            Note(placement);
    }

    public void Remove(Placement placement)
    {
        if (_placements.Remove(placement))
            Note(placement);
    }

    /// <summary>The box around everything that changed since a version, if anything did.</summary>
    /// <param name="each">Gets them one by one.</param>
    public Bounds? ChangedSince(int version, List<Bounds> each)
    {
        each.Clear();
        var old = _changes.Count - (Version - version);
        if (old < 0)
            each.Add(Everywhere);
        else
            foreach (var change in _changes)
                if (old-- <= 0)
                    each.Add(change);
        Bounds? result = null;
        foreach (var change in each)
            result = result?.Union(change) ?? change;
        return result;
    }

    /// <summary>The box around all that casts a shadow.</summary>
    public Bounds Casters()
    {
        Bounds? result = null;
        foreach (var placement in _placements)
            if (placement.CastsShadow)
                result = result?.Union(placement.Bounds) ?? placement.Bounds;
        return result ?? default;
    }

    /// <summary>Lists what can be seen.</summary>
    public void List(in Frustum seen, DrawList list, bool castersOnly = false)
    {
        list.Clear();
        foreach (var placement in _placements)
            if ((placement.CastsShadow || !castersOnly) && seen.Touches(placement.Bounds))
                list.Add(placement.Mesh, placement.Material, placement.Matrix, placement.Tint);
    }

    void Note(Placement change)
    {
        Version++;
        if (change.CastsShadow)
            ShadowVersion++;
        if (change.CastsLight)
            LightVersion++;
        _changes.Enqueue(change.Bounds);
        if (_changes.Count > Memory)
            _changes.Dequeue();
    }
}
