namespace Game;

/// <summary>Knows the tutorials of a level, and lets those begin that the player hasn't seen.</summary>
public class BaseTutorialService(Scope level, QueuedEventsController queue, RayCastService taps, MUI ui)
{
    /// <summary>The tutorials of the level, in their <see cref="TutorialOrder"/>.</summary>
    public IReadOnlyList<BaseTutorial> Tutorials { get; private set; } = [];

    public QueuedEventsController Queue => queue;

    public LessonPause Pause => level.Get<LessonPause>();
    public Attention Attention => level.Get<Attention>();
    public LateButtons? LateButtons => level.Find<LateButtons>();

    /// <summary>Whether the player has gone on to another page, which lies over this one.</summary>
    internal bool IsHidden(Window page) => ui.IsHidden(page);

    /// <summary>Ends with the level.</summary>
    public CancellationToken Token => level.Linker.Token;

    /// <summary>Whether something has the screen, be it a tutorial or not.</summary>
    public bool IsTutorialPlaying => queue.HasCurrentEvent;

    public T? GetTutorial<T>() where T : class => Tutorials.OfType<T>().FirstOrDefault();

    public void Enable()
    {
        Tutorials = [.. level.All<RegisteredTutorial>().OrderBy(tutorial => tutorial.Order).Select(tutorial => tutorial.Find(level))];
        OnRegistered();
        foreach (var tutorial in Tutorials.Where(tutorial => tutorial.IsNotEnded))
            tutorial.Subscribe();
    }

    public void OnLevelUpped()
    {
        foreach (var tutorial in Tutorials)
            tutorial.OnLevelUpped();
    }

    /// <summary>Begins a showing that doesn't wait in the queue. The caller disposes it.</summary>
    public TutorialRun BeginRun() => new(level);

    /// <summary>Nothing in the world can be tapped until <see cref="UnlockInteractive"/>. The small windows beside the road close.</summary>
    public void LockInteractive()
    {
        taps.Lock();
        foreach (var window in ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            window.Close();
    }

    public void UnlockInteractive() => taps.Unlock();

    /// <summary>Called when all tutorials are known, before any of them is asked whether it has ended.</summary>
    protected virtual void OnRegistered() { }
}
