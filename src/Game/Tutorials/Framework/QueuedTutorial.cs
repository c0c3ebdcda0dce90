namespace Game;

/// <summary>A tutorial that takes the whole screen, and so waits for its turn.</summary>
/// <param name="kind">How urgent it is.</param>
/// <param name="isGlobal">The main screen's buttons are dead while it plays.</param>
public abstract class QueuedTutorial(BaseTutorialService tutorials, string endedKey, QueuedEventType kind, bool isGlobal = true)
    : BaseTutorial(endedKey), IQueuedEventsHolder
{
    TutorialRun? _run;

    /// <summary>It has the screen, or waits for it.</summary>
    public bool IsDue { get; private set; }

    protected BaseTutorialService Tutorials => tutorials;

    /// <inheritdoc cref="QueuedEvent.KeepsScreen"/>
    protected virtual bool KeepsScreen => false;

    /// <summary>Takes what the tutorial needs from the level, also before its turn has come, and gives it all back when it is over.</summary>
    protected TutorialRun Run => _run ??= tutorials.BeginRun();

    /// <summary>Plays it as soon as the screen is free, whatever it was waiting for.</summary>
    public virtual void DebugForcePlay() => CreateEvent();

    public override void Dispose()
    {
        base.Dispose();
        EndRun();
    }

    /// <summary>Asks for the screen, unless it has asked already.</summary>
    protected void CreateEvent()
    {
        if (IsDue)
            return;
        IsDue = true;
        tutorials.Queue.AddEvent(new(kind, PlayRun, this, isGlobal) { KeepsScreen = KeepsScreen });
    }

    /// <summary>The script. However it ends, the <see cref="Run"/> is undone and the next event has its turn.</summary>
    /// <param name="token">Cancelled when the script is over or the level is left: what runs beside the script ends with it.</param>
    protected abstract Task Play(CancellationToken token);

    async Task PlayRun(CancellationToken turn)
    {
        try
        {
            using var leaving = turn.Register(EndRun);
            await Play(Run.Token);
        }
        finally
        {
            IsDue = false;
            EndRun();
        }
    }

    /// <summary>Gives back all that was taken. What follows in the script takes anew.</summary>
    protected void EndRun()
    {
        var run = _run;
        _run = null;
        run?.Dispose();
    }
}
