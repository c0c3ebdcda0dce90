namespace Engine;

/// <summary>Runs the phases of a frame, each callback guarded, so that one failure stops neither the frame nor the others.</summary>
public sealed class GameLoop(Clock clock, MainThread mainThread)
{
    /// <summary>Length of a fixed step, in seconds of the game's time.</summary>
    public const float FixedStep = .02f;

    static readonly Logger Log = Logger.For<GameLoop>();

    readonly PassList<Callback>[] _phases = [.. Enum.GetValues<Phase>().Select(_ => new PassList<Callback>())];
    double _owedToFixedSteps;

    /// <summary>Adds a callback to every coming frame until it is disposed. The owner's name appears in the log if it fails.</summary>
    public IDisposable On(Phase phase, Action call, string owner)
    {
        var callback = new Callback(_phases[(int)phase], call, owner);
        _phases[(int)phase].Add(callback);
        return callback;
    }

    internal void Step(double seconds, bool draw)
    {
        clock.Advance(seconds);
        Run(Phase.Input);

        _owedToFixedSteps += clock.Delta;
        while (_owedToFixedSteps >= FixedStep - 1e-6)
        {
            _owedToFixedSteps -= FixedStep;
            Run(Phase.FixedUpdate);
        }

        for (var phase = Phase.Update; phase <= Phase.BeforeDraw; phase++)
            Run(phase);
        if (draw)
            Run(Phase.Draw);
        Run(Phase.EndOfFrame);
    }

    void Run(Phase phase)
    {
        _phases[(int)phase].Run(static callback => callback.Invoke());
        mainThread.Drain();
    }

    sealed class Callback(PassList<Callback> list, Action call, string owner) : IDisposable
    {
        public void Invoke()
        {
            try
            {
                call();
            }
            catch (Exception exception)
            {
                Log.Error(exception, owner);
            }
        }

        public void Dispose() => list.Remove(this);
    }
}
