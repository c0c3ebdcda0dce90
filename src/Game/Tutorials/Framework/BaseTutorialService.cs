using Engine;

namespace Game;

/// <summary>Knows the tutorials of a level, and lets those begin that the player hasn't seen.</summary>
public class BaseTutorialService(Scope level, QueuedEventsController queue, RayCastService taps, MUI ui)
{
    /// <summary>In their <see cref="TutorialOrder"/>.</summary>
    public IReadOnlyList<BaseTutorial> Tutorials { get; private set; } = [];

    public QueuedEventsController Queue => queue;

    public LessonPause Pause => level.Get<LessonPause>();
    public Attention Attention => level.Get<Attention>();

    /// <summary>Ends with the level.</summary>
    public CancellationToken Token => level.Linker.Token;

    /// <summary>Something has the screen, a tutorial or not.</summary>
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

    /// <summary>For a lesson that doesn't wait in the queue. Whoever begins it disposes it.</summary>
    public TutorialRun BeginRun() => new(level);

    /// <summary>Nothing in the world can be tapped until <see cref="UnlockInteractive"/>. The small windows beside the road close.</summary>
    public void LockInteractive()
    {
        taps.Lock();
        foreach (var window in ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            window.Close();
    }

    public void UnlockInteractive() => taps.Unlock();

    /// <summary>All tutorials are known, and none has been asked yet whether it has ended.</summary>
    protected virtual void OnRegistered() { }
}
