using R3;

namespace Game;

/// <summary>Opens the roads of each section that the player buys, late enough that the window is closed, and soon enough to be seen.</summary>
public sealed class RoadSegmentUnlocker(ICurrentLevel level, MLevelStats stats, Linker lifetime)
{
    const float Delay = .5f;

    readonly List<int> _waiting = [];

    /// <summary>Set while something covers the level. What was bought meanwhile opens afterwards.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            field = value;
            if (!value)
                OpenWaiting();
        }
    }

    public void OnAwake()
    {
        foreach (var section in stats.Stats.UnlockedSections)
            Find(section)?.Open(withEffect: false);
        lifetime.Own(stats.Stats.UnlockedSections.Changes.Added.Subscribe(section =>
        {
            _waiting.Add(section);
            if (!IsHeld)
                OpenWaiting();
        }));
    }

    void OpenWaiting()
    {
        foreach (var section in _waiting)
            Open(section).Detach();
        _waiting.Clear();
    }

    async Task Open(int section)
    {
        await Wait.Seconds(Delay, lifetime.Token);
        Find(section)?.Open(withEffect: true);
    }

    UnlockableRoadSegment? Find(int section) => level.Level.RoadSegments.FirstOrDefault(segment => segment.Index == section);
}
