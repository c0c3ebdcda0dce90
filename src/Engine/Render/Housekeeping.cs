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

    double _due;
    long _kept;
    bool _hasCollected;

    public Housekeeping() => ProcessMemory.KeepLargeBlocksApart();

    /// <summary>Between two frames.</summary>
    public void Look(double now)
    {
        if (now < _due)
            return;
        _due = now + Interval;
        if (_hasCollected)
        {
            // By now the graphics card has let go of what the collector found.
            ProcessMemory.GiveBack();
            _kept = GC.GetTotalMemory(false);
            _hasCollected = false;
        }
        else if (GC.GetTotalMemory(false) > _kept + Litter)
        {
            // Beside the running game, which stops for a millisecond only.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            _hasCollected = true;
        }
    }
}
