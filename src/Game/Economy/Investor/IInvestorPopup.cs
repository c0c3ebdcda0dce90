namespace Game;

/// <summary>Shows the investor's offer.</summary>
public interface IInvestorPopup
{
    /// <summary>True once the player has earned the money, false when he declines.</summary>
    Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token);
}
