namespace Game;

/// <summary>Pays the player for his absence when he comes back.</summary>
sealed class OfflineEarningController(OfflineEarning earning, OfflineEarningAnimationController round, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.OfflineIncome;
    public bool IsSure(GameStart start) => earning.GetOffer() is not null;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        // A player who leaves the game while the offer is open gets another one for that absence.
        while (earning.GetOffer() is { } offer)
        {
            var claim = Offer(offer, token);
            await round.PlayAfter(claim);
            if (!await claim)
                return;
        }
    }

    async Task<bool> Offer(OfflineIncomePopupModel offer, CancellationToken token)
    {
        var popup = ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(offer, WindowOpenSource.AutoStart);
        await popup.WaitClosed(token);
        return popup.IsClaimed;
    }
}
