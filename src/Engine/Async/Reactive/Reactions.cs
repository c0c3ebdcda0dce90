using R3;

namespace Engine;

/// <summary>Ties reactive streams to the game: their frames and time are the loop's, and failures of subscribers are logged.</summary>
static class Reactions
{
    static readonly Logger Log = new("Reactive");

    static Reactions()
    {
        ObservableSystem.DefaultFrameProvider = new LoopFrames();
        ObservableSystem.DefaultTimeProvider = new LoopTime();
        ObservableSystem.RegisterUnhandledExceptionHandler(exception => Log.Error(exception));
    }

    /// <summary>Runs the static constructor, which does this once for the process.</summary>
    public static void Connect() { }
}
