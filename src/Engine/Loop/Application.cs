namespace Engine;

/// <summary>The game as a program: paused while it is minimised or the machine sleeps, with or without the player's attention.</summary>
public sealed class Application
{
    static readonly Logger Log = Logger.For<Application>();

    public event Action? Paused;
    public event Action? Resumed;

    /// <summary>The player leaves for good. One last <see cref="Paused"/> follows, and the system may end the game right after it.</summary>
    public event Action? Quitting;
    public event Action<bool>? FocusChanged;

    /// <summary>Saves the player's progress. Called after the last listener of <see cref="Paused"/>.</summary>
    public Action? Save { get; set; }

    public bool IsPaused { get; private set; }

    /// <summary>What is sent as the player leaves. Until it has arrived, a minimised game still hears answers, and one that ends waits for a moment.</summary>
    public Task Farewell { get; set; } = Task.CompletedTask;

    /// <summary>The failure after which the game can neither go on nor show a message. The program that runs it then tells the player.</summary>
    public Exception? Breakdown { get; set; }

    public bool HasFocus
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Tell(FocusChanged, listener => ((Action<bool>)listener)(value));
        }
    } = true;

    public void Pause()
    {
        if (IsPaused)
            return;
        IsPaused = true;
        Tell(Paused, static listener => ((Action)listener)());
        Tell(Save, static save => ((Action)save)());
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;
        Tell(Resumed, static listener => ((Action)listener)());
    }

    public void Quit()
    {
        Tell(Quitting, static listener => ((Action)listener)());
        Pause();
    }

    /// <summary>One failing listener keeps neither the others nor the saving from their turn.</summary>
    static void Tell(Delegate? listeners, Action<Delegate> call)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
            try
            {
                call(listener);
            }
            catch (Exception exception)
            {
                Log.Error(exception, listener.Target?.GetType().Name);
            }
    }
}
