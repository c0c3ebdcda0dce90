namespace Game;

/// <summary>One of the lessons in which a player meets his managers, most of them on the first level.</summary>
public abstract class ManagerTutorial(BaseTutorialService tutorials, string endedKey, bool isGlobal = true)
    : QueuedTutorial(tutorials, endedKey, Urgency.Introduction, isGlobal)
{
    /// <summary>Nothing is decided while the player has no managers at all.</summary>
    public sealed override void Subscribe()
    {
        if (!ManagersActivator.Activated)
            return;
        if (!IsMeant || IsLearnt)
            End();
        else
            WaitForMoment();
    }

    /// <summary>Whether the lesson is for this player, on this level.</summary>
    protected virtual bool IsMeant => ManagersActivator.IsLevel1Onboarding;

    /// <summary>Whether the player has done what the lesson is about.</summary>
    protected abstract bool IsLearnt { get; }

    protected abstract void WaitForMoment();
}
