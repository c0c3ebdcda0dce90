using R3;

namespace Game;

/// <summary>Something that the player is shown once: a lesson, or a scene of the story.</summary>
/// <param name="endedKey">Where the save says that it is over.</param>
public abstract class BaseTutorial(string endedKey) : IDisposable
{
    /// <summary>The player has passed a step that the event log counts.</summary>
    public event Action<TutorialKey>? StepCompleted;

    public string TutorialKeyString => endedKey;

    public virtual bool IsNotEnded => !PrefsManager.GetBool(endedKey);

    /// <summary>The tutorial's subscriptions, which end with the level.</summary>
    protected CompositeDisposable Disposable { get; } = [];

    /// <summary>Called as a level wakes, unless the tutorial has ended. It begins, waits for its moment, or finds that it comes too late.</summary>
    public abstract void Subscribe();

    /// <summary>The player moves on to the next level. Ended tutorials hear it too.</summary>
    public virtual void OnLevelUpped() { }

    public virtual void Dispose() => Disposable.Clear();

    /// <summary>Notes that the tutorial is over. It won't be played again, even if the present showing breaks off.</summary>
    protected void End() => PrefsManager.Together(() =>
    {
        PrefsManager.SetBool(endedKey, true);
        OnEnded();
    });

    /// <summary>Opens up what the tutorial would have opened, in case the player didn't come that far in it.</summary>
    protected virtual void OnEnded() { }

    protected void Report(TutorialKey step) => StepCompleted?.Invoke(step);
}
