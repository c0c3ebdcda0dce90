using Engine;

namespace Game.Tests;

/// <summary>A game with a save in memory, for a test to play.</summary>
sealed class SavedGame : IDisposable
{
    readonly Runtime _runtime;

    public SavedGame(IKeyValueStore? store = null)
    {
        Time = new(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));
        _runtime = new(Time);
        PrefsManager.Open(store ?? new MemoryStore(), _runtime.Clock);
    }

    public SimulatedTime Time { get; }
    public Clock Clock => _runtime.Clock;

    public void Play(double seconds) => _runtime.Play(seconds);

    /// <summary>The player minimises the window for a while; no frame is played.</summary>
    public void LeaveFor(TimeSpan time)
    {
        _runtime.Paused.Value = true;
        Time.Advance(time);
        _runtime.Paused.Value = false;
    }

    public void Dispose()
    {
        PrefsManager.Dispose();
        _runtime.Dispose();
    }
}
