namespace Game.Tests;

/// <summary>A game with a save in memory, for a test to play.</summary>
sealed class SavedGame : IDisposable
{
    public SavedGame(IKeyValueStore? store = null, SimulatedTime? time = null)
    {
        Time = time ?? new(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));
        Runtime = new(Time);
        PrefsManager.Open(store ?? new MemoryStore(), Clock);
        FairClock = new(Runtime);
    }

    public Runtime Runtime { get; }
    public SimulatedTime Time { get; }
    public Clock Clock => Runtime.Clock;
    public FairClock FairClock { get; }

    public ClocksService Clocks(IServerTime? server = null, IFullscreenAds? ads = null) =>
        new(Runtime, FairClock, server is null ? [] : [server], ads is null ? [] : [ads]);

    public void Play(double seconds) => Runtime.Play(seconds);

    /// <summary>The player minimises the window for a while; no frame is played.</summary>
    public void LeaveFor(TimeSpan time)
    {
        Runtime.Application.Pause();
        Time.Advance(time);
        Runtime.Application.Resume();
    }

    public void Dispose()
    {
        PrefsManager.Dispose();
        Runtime.Dispose();
    }
}
