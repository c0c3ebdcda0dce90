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

    /// <summary>
    /// Seconds after a collection from which on a quarter of that is enough, for windows that closed while the collection was under way.
    /// </summary>
    const double Calm = 20;

    /// <summary>Bytes of holes in the heap that are worth closing, which stops the game for as long as a frame takes.</summary>
    const long Holes = 12 << 20;

    /// <summary>Seconds from one such stop to the next.</summary>
    const double ClosingInterval = 60;

    /// <summary>
    /// Whether holes are closed. Only where the processor draws: there pictures are in the same memory, and frames are long enough to hide
    /// the stop.
    /// </summary>
    readonly bool _closesHoles = Gpu.IsSoftware;

    double _due, _closedAt, _collectedAt;
    long _kept;

    /// <summary>The number of the last collection before the one that was asked for.</summary>
    long? _awaited;

    /// <summary>The number of the last complete collection of the whole heap.</summary>
    static long LastCollection => Math.Max(GC.GetGCMemoryInfo(GCKind.Background).Index, GC.GetGCMemoryInfo(GCKind.FullBlocking).Index);

    public Housekeeping() => ProcessMemory.KeepLargeBlocksApart();

    /// <summary>Makes room for a new level. The holes that its first seconds leave are closed at once, however recent the last stop was.</summary>
    public void BeginLevel()
    {
        ProcessMemory.Shrink();
        _closedAt = double.NegativeInfinity;
    }

    /// <summary>To be called between two frames.</summary>
    public void Look(double now)
    {
        if (now < _due)
            return;
        _due = now + Interval;
        // A new level begins with less memory than the last one ended with.
        _kept = Math.Min(_kept, GC.GetTotalMemory(false));
        if (_awaited is { } before)
        {
            // The collection may take a while. Until it is done, garbage would count as memory in use.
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
            // In the background: the game itself only stops for a millisecond.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        // In every round, because the graphics card only frees what the collector has found in a later frame.
        ProcessMemory.GiveBack();
    }
}
