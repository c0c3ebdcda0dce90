namespace LiveOps;

/// <summary>Gives the player something new when something has happened.</summary>
public interface ITriggerHandler
{
    void TryTrigger(TriggerType reason, IReadOnlyCollection<string> eventExternalIds);
    void SaveState();
}
