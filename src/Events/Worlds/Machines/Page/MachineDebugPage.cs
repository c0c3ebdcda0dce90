namespace Events;

/// <summary>Brings tokens for the machine of the event that the player is in, or a new machine.</summary>
sealed class MachineDebugPage(MachineDoor door, LevelEvents events, MSceneLoader scenes) : IDebugPage
{
    public string Name => "Event machine";

    [DebugAction("Give tokens")]
    public void Give(int amount) => door.Machine?.Tokens.Add(amount);

    [DebugAction("Open the machine")]
    public void Open() => door.Open();

    [DebugAction("Begin anew", "As if nobody had ever played. The level is loaded again")]
    public void Renew()
    {
        if (events.Here?.Machine is not { } machine)
            return;
        PrefsManager.DeleteKey(machine.Save);
        scenes.ReloadLevel();
    }
}
