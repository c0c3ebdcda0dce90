using R3;

namespace Offers;

/// <summary>Hands over a purchase's bonus once the player has seen what he bought.</summary>
sealed class PurchaseBonusPresenter(PurchaseBonusService bonuses, MIAPRewardProvider purchases, MUI ui, Linker level)
{
    /// <summary>After all that was promised before has been given without a show.</summary>
    public void OnPostAwake()
    {
        bonuses.TakeUnseen();
        level.Own(purchases.OnRewardGranted.Subscribe(_ =>
        {
            if (bonuses.TakeUnseen() is { Count: > 0 } earned)
                ui.ShowModeledWindowByFade<PurchaseBonusPopup, IReadOnlyList<Reward>>(earned);
        }));
    }
}
