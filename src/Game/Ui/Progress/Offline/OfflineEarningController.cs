using Engine;

namespace Game;

/// <summary>Pays the player for his absence when he comes back.</summary>
sealed class OfflineEarningController(OfflineEarning earning, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.OfflineIncome;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (earning.GetOffer() is { } offer)
            await ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(offer, WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
