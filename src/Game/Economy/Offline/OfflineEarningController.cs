using Engine;

namespace Game;

/// <summary>Pays the player for his absence when he comes back.</summary>
sealed class OfflineEarningController(OfflineEarning earning, OfflineEarningAnimationController round, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.OfflineIncome;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (earning.GetOffer() is not { } offer)
            return;
        var claim = Offer(offer, token);
        round.PlayAfter(claim).Detach();
        await claim;
    }

    async Task<bool> Offer(OfflineIncomePopupModel offer, CancellationToken token)
    {
        var popup = ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(offer, WindowOpenSource.AutoStart);
        await popup.WaitClosed(token);
        return popup.IsClaimed;
    }
}
