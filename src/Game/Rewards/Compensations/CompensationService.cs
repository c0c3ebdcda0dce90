namespace Game;

/// <summary>Tells the player, when he opens the game, what it owes him, and pays it when he has read it.</summary>
public sealed class CompensationService(IEnumerable<ICompensator> compensators, RewardService rewards, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.CompensationPopup;

    public void CheckAndCompensate()
    {
        foreach (var compensator in compensators)
            compensator.Process();
    }

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!start.IsInvokedFromAwake || start.IsAwakenOnce)
            return;
        foreach (var compensator in compensators)
            if (compensator.GetCompensation() is { } owed)
                await Pay(owed, token);
    }

    async Task Pay(Compensation owed, CancellationToken token)
    {
        var popup = ui.ShowModeledWindowByFade<CompensationPopup, Compensation>(owed, WindowOpenSource.AutoStart);
        await popup.OnClickedAsync(token);
        // Done and promised are one step on the disk: it is neither lost nor paid twice.
        PrefsManager.Together(() =>
        {
            owed.OnReceiveRewards();
            rewards.Promise(owed.Rewards);
        });
        var paying = rewards.ApplyRewardsSimultaneously(owed.Rewards, popup.GetStartPoint, addToCache: false);
        popup.CloseByFade();
        await paying;
        await popup.WaitClosed(token);
    }
}
