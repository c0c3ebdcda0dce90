namespace Events;

/// <summary>Brings tokens for the machine of the event that the player is in.</summary>
sealed class MachineDebugPage(MachineDoor door) : IDebugPage
{
    public string Name => "Event machine";

    [DebugAction("Give tokens")]
    public void Give(int amount) => door.Machine?.Tokens.Add(amount);

    [DebugAction("Open the machine")]
    public void Open() => door.Open();
}
