namespace Game;

/// <summary>When the save reaches the disk.</summary>
public static partial class PrefsManager
{
    /// <summary>Seconds of real time between two batches.</summary>
    public const float SaveTimeout = 5;

    // Tests and the robot run several games in one process, each on its own thread. All other threads use the latest.
    [ThreadStatic] static OpenSave? _saveOfThread;
    static OpenSave? _latest;

    /// <summary>
    /// Raised before each batch, for what changes all the time and isn't worth a batch of its own: a resting game writes
    /// nothing.
    /// </summary>
    public static event Action Saving
    {
        add => Save.Saving += value;
        remove => Save.Saving -= value;
    }

    static OpenSave Save =>
        _saveOfThread ?? _latest ?? throw new InvalidOperationException("No save is open: call PrefsManager.Open first.");

    /// <summary>Called once, before anything reads or writes.</summary>
    public static void Open(IKeyValueStore store, Clock clock) => _latest = _saveOfThread = new(store, clock);

    /// <summary>
    /// Brings everything to the disk before it returns, or at the end of <see cref="Together"/>. What can't be written is
    /// tried again with the next batch.
    /// </summary>
    public static void ForceSave()
    {
        Save.MustForce = true;
        EndBatch();
    }

    /// <summary>The same as <see cref="ForceSave"/>, for callers who must know that all is written. False while the disk takes nothing.</summary>
    public static bool TrySave()
    {
        ForceSave();
        return !BlockWriting && !Device.HasChanges;
    }

    /// <summary>What is written inside reaches the disk all at once: never the goods without the price.</summary>
    public static void Together(Action write)
    {
        Save.Holds++;
        try
        {
            write();
        }
        finally
        {
            Save.Holds--;
            EndBatch();
        }
    }

    /// <summary>The same with a result, such as the show of the goods.</summary>
    public static T Together<T>(Func<T> write)
    {
        T? result = default;
        Together(() => { result = write(); });
        return result!;
    }

    /// <summary>
    /// From now on ordinary batches wait for the end of a frame. By then all is written that belongs together, so a killed game is never
    /// found between the steps of something.
    /// </summary>
    internal static void FollowFrames(GameLoop loop)
    {
        Save.FollowsFrames = true;
        loop.On(Phase.EndOfFrame, () =>
        {
            if (IsBatchDue)
                WriteBatch();
        }, nameof(PrefsManager));
    }

    /// <summary>The last step before a restart: all is on the disk, and writing is free again.</summary>
    public static void Dispose()
    {
        ForceSave();
        (Save.Keys, Save.IsBlocked, Save.LastBatch) = (null, false, double.NegativeInfinity);
    }

    static bool IsBatchDue => Save.Store.HasChanges && Save.Clock.RealTime - Save.LastBatch > SaveTimeout;

    /// <summary>Called after every write.</summary>
    static void EndBatch()
    {
        if (Save.Holds == 0 && (Save.MustForce || !Save.FollowsFrames && IsBatchDue))
            WriteBatch();
    }

    static void WriteBatch()
    {
        var mustForce = Save.MustForce;
        // Listeners write too, and what they write belongs to this batch.
        Save.Holds++;
        try
        {
            Save.Saving?.Invoke();
        }
        finally
        {
            Save.Holds--;
        }
        (Save.LastBatch, Save.MustForce) = (Save.Clock.RealTime, false);
        if (mustForce)
            Save.Store.Save();
        else
            Save.Store.SaveInBackground();
    }

    sealed class OpenSave(IKeyValueStore store, Clock clock)
    {
        public readonly IKeyValueStore Store = store;
        public readonly Clock Clock = clock;
        public Action? Saving;
        public IReadOnlyDictionary<string, PrefKeyType>? Keys;
        public bool IsBlocked, FollowsFrames;
        public int Holds;
        public bool MustForce;
        public double LastBatch = double.NegativeInfinity;
    }
}
