namespace Events;

/// <summary>The way to the machine in the middle of an event's level: a tap on it, or its button.</summary>
public sealed class MachineDoor(
    LevelEvents events, LevelEventBalances balances, GameStats stats, MLevelUpgrades upgrades, RewardService rewards, MAnalytics analytics, ICurrentLevel current, MUI ui,
    MAudio audio, Whereabouts player, Linker level)
{
    /// <summary>Null outside of events with a machine.</summary>
    public EventMachine? Machine { get; private set; }

    public void OnAwake()
    {
        if (events.Here is not { Machine: not null } here)
            return;
        var hall = new MachineHall(here, stats, upgrades, rewards, analytics);
        Machine = balances switch
        {
            { SpinningSlotMachineConfig: { } reels } => new ReelMachine(hall, reels),
            { SlotMachineConfig: { } suction } => new SuctionMachine(hall, suction),
            _ => null,
        };
        if (Machine is not null)
            current.Level.MainBuilding?.Tapped += () =>
            {
                audio.PlaySound(AudioEvent.ClickUI);
                Open();
            };
    }

    public void Open() => OpenAsync().Detach();

    /// <summary>Builds the machine's models in the background first, so that the window finds them ready.</summary>
    async Task OpenAsync()
    {
        var models = await Background.Run(() => events.Here!.Machine!.Stage(Machine!));
        level.Token.ThrowIfCancellationRequested();
        // The player may be on his way home already.
        if (player.Event is null)
            return;
        foreach (var window in ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            window.CloseByFade();
        ui.ShowWindowByFade<MachineScreen>(WindowOpenSource.Manual);
        GC.KeepAlive(models);
    }
}
