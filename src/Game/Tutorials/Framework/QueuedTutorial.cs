using Engine;
using R3;

namespace Game;

/// <summary>A tutorial that takes the whole screen, and so waits for its turn.</summary>
/// <param name="isGlobal">The main screen's buttons are dead while it plays.</param>
public abstract class QueuedTutorial(BaseTutorialService tutorials, string endedKey, Urgency urgency, bool isGlobal = true)
    : BaseTutorial(endedKey), IQueuedEventsHolder
{
    TutorialRun? _run;

    /// <summary>For the event log: "start", and then "finish" or "fail".</summary>
    public event Action<string>? Moved;

    /// <summary>It has the screen, or waits for it.</summary>
    public bool IsDue { get; private set; }

    protected BaseTutorialService Tutorials => tutorials;

    /// <summary>It presents something new that the player hasn't asked for, and so lets the <see cref="LessonPause"/> pass first.</summary>
    protected virtual bool IsNews => false;

    /// <summary>Seconds that the road must have been the player's before it, so that one thing doesn't follow on the heels of another.</summary>
    protected virtual int Breath => 0;

    /// <inheritdoc cref="QueuedEvent.KeepsScreen"/>
    protected virtual bool KeepsScreen => false;

    /// <summary>Takes what the tutorial needs from the level, also before its turn has come, and gives it all back when it is over.</summary>
    protected TutorialRun Run => _run ??= tutorials.BeginRun();

    /// <summary>Plays it as soon as the screen is free, whatever it was waiting for.</summary>
    public virtual void DebugForcePlay() => AskForScreen();

    public override void Dispose()
    {
        base.Dispose();
        EndRun();
    }

    /// <summary>Its moment has come. What it presents can be used already, also while it waits.</summary>
    protected void CreateEvent()
    {
        if (IsNews)
            Run.Hold(tutorials.Pause.Over.Subscribe(_ => AskForScreen()));
        else if (Breath > 0)
            Run.Hold(tutorials.Pause.Quiet(Breath).Take(1).Subscribe(_ => AskForScreen()));
        else
            AskForScreen();
    }

    /// <summary>Whoever finds the way to such a page by himself is taught there and then. It has the screen for as long as he stays.</summary>
    protected void PlayOn<TPage>(MUI ui) where TPage : Window =>
        Disposable.Add(Observable.FromEvent<Window>(on => ui.WindowOpened += on, off => ui.WindowOpened -= off).OfType<Window, TPage>().Take(1).Subscribe(_ =>
        {
            if (IsDue)
                return;
            IsDue = true;
            PlayRun(default).Detach();
        }));

    /// <summary>Once, however often it is called.</summary>
    void AskForScreen()
    {
        if (IsDue)
            return;
        IsDue = true;
        tutorials.Queue.AddEvent(new(urgency, PlayRun, this, isGlobal) { KeepsScreen = KeepsScreen });
    }

    /// <summary>The script. However it ends, the <see cref="Run"/> is undone and the next event has its turn.</summary>
    /// <param name="token">Cancelled when the script is over or the level is left: what runs beside the script ends with it.</param>
    protected abstract Task Play(CancellationToken token);

    async Task PlayRun(CancellationToken turn)
    {
        try
        {
            using var leaving = turn.Register(EndRun);
            await tutorials.Attention.IsFree(Run.Token);
            var lesson = Play(Run.Token);
            // One that is over at once found nothing to teach.
            if (lesson.IsCompleted)
            {
                await lesson;
                return;
            }
            using var showing = tutorials.Pause.Take();
            Moved?.Invoke("start");
            try
            {
                await lesson;
                tutorials.Pause.Begin();
            }
            finally
            {
                Moved?.Invoke(IsNotEnded ? "fail" : "finish");
            }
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
