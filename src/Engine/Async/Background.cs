namespace Engine;

/// <summary>Heavy work beside the frames.</summary>
public static class Background
{
    /// <summary>Runs on another thread. Simulated time waits for none, so there it runs at once and repeats exactly.</summary>
    public static async Task<T> Run<T>(Func<T> work) =>
        Runtime.Current.Clock.Provider is SimulatedTime ? work() : await Task.Run(work);
}
