namespace Engine;

/// <summary>Heavy work beside the frames.</summary>
public static class Background
{
    static bool IsSimulated => Runtime.Running?.Clock.Provider is SimulatedTime;

    /// <summary>Runs on another thread. In simulated time it runs at once and on this one, so that a run repeats exactly.</summary>
    public static async Task<T> Run<T>(Func<T> work) => IsSimulated ? work() : await Task.Run(work);

    /// <inheritdoc cref="Run{T}(Func{T})"/>
    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>
    /// For work that waits for files or the network, never for the game. Simulated time stands still until it is done, and
    /// the result comes with the next frame.
    /// </summary>
    public static async Task<T> Run<T>(Func<Task<T>> work)
    {
        var running = Task.Run(work);
        if (IsSimulated)
        {
            Task.WaitAny(running);
            await Wait.NextFrame();
        }
        return await running;
    }

    /// <inheritdoc cref="Run{T}(Func{Task{T}})"/>
    public static Task Run(Func<Task> work) => Run(async () =>
    {
        await work();
        return true;
    });
}
