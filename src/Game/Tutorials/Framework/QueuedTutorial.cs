using R3;

namespace Game;

/// <summary>A tutorial that takes the whole screen, and so waits for its turn.</summary>
/// <param name="isGlobal">Whether the main screen's buttons are dead while it plays.</param>
public abstract class QueuedTutorial(BaseTutorialService tutorials, string endedKey, Urgency urgency, bool isGlobal = true)
    : BaseTutorial(endedKey), IQueuedEventsHolder
{
    TutorialRun? _run;
    QueuedEvent? _turn;

    /// <summary>For the event log: "start", and then "finish" or "fail".</summary>
    public event Action<string>? Moved;

    public bool IsPlaying { get; private set; }

    /// <summary>Whether the tutorial has the screen, or waits for it.</summary>
    public bool IsDue => IsPlaying || _turn is not null;

    protected BaseTutorialService Tutorials => tutorials;

    /// <summary>Whether it presents something new that the player hasn't asked for. Then it lets the <see cref="LessonPause"/> pass first.</summary>
    protected virtual bool IsNews => false;

    /// <summary>Whether it leads to one of the <see cref="LateButtons"/>. Then it waits until they are there.</summary>
    protected virtual bool NeedsLateButton => false;

    /// <summary>Seconds that the player must have been on the road before it, so that one thing doesn't follow on the heels of another.</summary>
    protected virtual int Breath => 0;

    /// <inheritdoc cref="QueuedEvent.KeepsScreen"/>
    protected virtual bool KeepsScreen => false;

    /// <summary>Whether no customers come while it waits for its turn.</summary>
    protected virtual bool KeepsRoadEmpty => false;

    /// <summary>False while the player is busy with something on the page of the lesson, which he couldn't end if he were led.</summary>
    protected virtual bool IsPageIdle => true;

    /// <summary>Takes what the tutorial needs from the level, also before its turn has come, and gives it all back when it is over.</summary>
    protected TutorialRun Run => _run ??= tutorials.BeginRun();

    /// <summary>Plays it as soon as the screen is free, whatever it was waiting for.</summary>
    public virtual void DebugForcePlay() => AskForScreen();

    public override void Dispose()
    {
        base.Dispose();
        EndRun();
    }

    /// <summary>Puts the tutorial in the queue, because its moment has come. What it presents can be used already while it waits.</summary>
    protected void CreateEvent()
    {
        if (NeedsLateButton && tutorials.LateButtons is { } buttons)
            Disposable.Add(buttons.Shown.Subscribe(_ => WaitForTurn()));
        else
            WaitForTurn();
    }

    void WaitForTurn()
    {
        if (IsNews)
            Run.Hold(tutorials.Pause.Over.Subscribe(_ => AskForScreen()));
        else if (Breath > 0)
            Run.Hold(tutorials.Pause.Quiet(Breath).Take(1).Subscribe(_ => AskForScreen()));
        else
            AskForScreen();
    }

    /// <summary>
    /// Plays the lesson also when the player finds such a page by himself. It begins there as soon as he is free, and has the screen for as long as the page
    /// is open.
    /// </summary>
    protected void PlayOn<TPage>(MUI ui) where TPage : Window =>
        Disposable.Add(ui.WindowOpened.OfType<Window, TPage>().Subscribe(page => PlayOn(page).Detach()));

    /// <summary>Plays the lesson on a page that is open already. If another lesson has led the player there, that one comes first.</summary>
    protected async Task PlayOn(Window page)
    {
        await Wait.Until(() => page.IsLeft || tutorials.Attention.IsFree && IsPageIdle && !tutorials.IsHidden(page) && Runtime.Current.Ui.Admits is null, tutorials.Token);
        if (page.IsLeft || IsPlaying || !IsNotEnded)
            return;
        if (_turn is { } turn)
            tutorials.Queue.RemoveEvent(turn);
        await PlayRun(default);
    }

    /// <summary>Puts the tutorial in the queue, once however often it is called. It has its turn when the player is free, and on the road.</summary>
    void AskForScreen()
    {
        if (IsDue)
            return;
        var askedAt = Runtime.Current.Clock.Time;
        _turn = new(urgency, PlayRun, this, isGlobal)
        {
            KeepsScreen = KeepsScreen,
            IsReady = () => KeepsRoadEmpty ? tutorials.Attention.IsOnEmptyRoad(Runtime.Current.Clock.Time - askedAt)
                : KeepsScreen ? tutorials.Attention.IsOnQuietRoad : tutorials.Attention.IsOnRoad,
        };
        tutorials.Queue.AddEvent(_turn);
    }

    /// <summary>The script. However it ends, the <see cref="Run"/> is undone and the next event has its turn.</summary>
    /// <param name="token">Cancelled when the script is over or the level is left: what runs beside the script ends with it.</param>
    protected abstract Task Play(CancellationToken token);

    async Task PlayRun(CancellationToken turn)
    {
        IsPlaying = true;
        try
        {
            using var leaving = turn.Register(EndRun);
            var lesson = Play(Run.Token);
            // A script that is over at once found nothing to teach, and doesn't count as shown.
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
                // The last thing that a script waits for may end with the level, like a flight of the camera.
                tutorials.Token.ThrowIfCancellationRequested();
                tutorials.Pause.Begin();
            }
            finally
            {
                Moved?.Invoke(IsNotEnded ? "fail" : "finish");
            }
        }
        finally
        {
            (_turn, IsPlaying) = (null, false);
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
