namespace Engine;

/// <summary>
/// Gives back what closed windows leave behind. Neither the collector nor the system's allocator hurries with that, and a game
/// of many windows would grow for hours.
/// </summary>
sealed class Housekeeping
{
    /// <summary>Seconds from one look to the next.</summary>
    const double Interval = 3;

    /// <summary>Bytes by which the heap must have grown to be worth a collection.</summary>
    const long Litter = 6 << 20;

    /// <summary>Seconds after which less is enough: what closed while the last collection was under way is still there.</summary>
    const double Calm = 20;

    /// <summary>Bytes of holes in the heap that are worth closing, which stops the game for as long as a frame takes.</summary>
    const long Holes = 12 << 20;

    /// <summary>Seconds from one such stop to the next.</summary>
    const double ClosingInterval = 60;

    /// <summary>Only where the processor draws: there pictures take the same memory, and frames are long enough to hide it.</summary>
    readonly bool _closesHoles = Gpu.IsSoftware;

    double _due, _closedAt, _collectedAt;
    long _kept;

    /// <summary>The number of the last collection before the one that was asked for.</summary>
    long? _awaited;

    /// <summary>Whole collections only, and none that is still under way.</summary>
    static long LastCollection => Math.Max(GC.GetGCMemoryInfo(GCKind.Background).Index, GC.GetGCMemoryInfo(GCKind.FullBlocking).Index);

    public Housekeeping() => ProcessMemory.KeepLargeBlocksApart();

    /// <summary>Between two frames.</summary>
    public void Look(double now)
    {
        if (now < _due)
            return;
        _due = now + Interval;
        // Another level begins with less than the last one ended with.
        _kept = Math.Min(_kept, GC.GetTotalMemory(false));
        if (_awaited is { } before)
        {
            // On a busy machine it takes its time, and until then garbage would count as worth keeping.
            if (LastCollection == before)
                return;
            if (_closesHoles && now > _closedAt + ClosingInterval && GC.GetGCMemoryInfo().TotalCommittedBytes > GC.GetTotalMemory(false) + Holes)
            {
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
                _closedAt = now;
            }
            (_kept, _collectedAt, _awaited) = (GC.GetTotalMemory(false), now, null);
        }
        else if (GC.GetTotalMemory(false) > _kept + (now < _collectedAt + Calm ? Litter : Litter / 4))
        {
            _awaited = LastCollection;
            // Beside the running game, which stops for a millisecond only.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        // What the collector found, the graphics card lets go of later.
        ProcessMemory.GiveBack();
    }
}
