using R3;

namespace Offers;

/// <summary>
/// Hands over a purchase's bonus once the player has seen what he bought. If the game was closed before that, it tells him at the next start
/// what the gift was for.
/// </summary>
sealed class PurchaseBonusPresenter(PurchaseBonusService bonuses, MIAPRewardProvider purchases, MUI ui, Linker level) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.PurchaseBonus;

    /// <summary>At this point, rewards that an earlier session still owed have been given, so only new bonuses are shown.</summary>
    public void OnPostAwake()
    {
        bonuses.TakeUnseen();
        level.Own(purchases.OnRewardGranted.Subscribe(_ =>
        {
            if (bonuses.TakeUnseen() is { Count: > 0 } earned)
                ui.ShowModeledWindowByFade<PurchaseBonusPopup, Change>(new(earned, IsGiven: false), WindowOpenSource.AutoTrigger);
        }));
    }

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (start.IsInvokedFromAwake && bonuses.Untold is { Count: > 0 } given)
            await ui.ShowModeledWindowByFade<PurchaseBonusPopup, Change>(new(given, IsGiven: true), WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
