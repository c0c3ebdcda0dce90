namespace Game;

/// <summary>Shows the investor's offer.</summary>
public interface IInvestorPopup
{
    /// <summary>It answers for an absent player, as the robot does, and the game's own popup stays away.</summary>
    bool StandsIn => false;

    /// <summary>True once the player has earned the money, false when he declines.</summary>
    Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token);
}
