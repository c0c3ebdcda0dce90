using R3;

namespace Engine;

/// <summary>Counts the frames of the game that runs on the calling thread, for operators like <c>DelayFrame</c>.</summary>
sealed class LoopFrames : FrameProvider
{
    public override long GetFrameCount() => Runtime.Current.Clock.Frame;

    public override void Register(IFrameRunnerWorkItem callback)
    {
        var game = Runtime.Current;
        IDisposable? running = null;
        running = game.Loop.On(Phase.Waits, () =>
        {
            if (!callback.MoveNext(game.Clock.Frame))
                running!.Dispose();
        }, nameof(LoopFrames));
    }
}
