namespace Game;

/// <summary>Shows the investor's offer.</summary>
public interface IInvestorPopup
{
    /// <summary>Whether this one answers in place of the game's own popup, as the robot does for an absent player.</summary>
    bool StandsIn => false;

    /// <summary>True once the player has earned the money, false when he declines.</summary>
    Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token);
}
