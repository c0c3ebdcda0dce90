using R3;

namespace Offers;

/// <summary>Hands over a purchase's bonus once the player has seen what he bought. If the game ended before, it says at the next start what the gift was for.</summary>
sealed class PurchaseBonusPresenter(PurchaseBonusService bonuses, MIAPRewardProvider purchases, MUI ui, Linker level) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.PurchaseBonus;

    /// <summary>After all that was promised before has been given without a show.</summary>
    public void OnPostAwake()
    {
        bonuses.TakeUnseen();
        level.Own(purchases.OnRewardGranted.Subscribe(_ =>
        {
            if (bonuses.TakeUnseen() is { Count: > 0 } earned)
                ui.ShowModeledWindowByFade<PurchaseBonusPopup, Change>(new(earned, IsGiven: false));
        }));
    }

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (start.IsInvokedFromAwake && bonuses.Untold is { Count: > 0 } given)
            await ui.ShowModeledWindowByFade<PurchaseBonusPopup, Change>(new(given, IsGiven: true), WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
