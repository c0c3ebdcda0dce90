namespace Game;

/// <summary>Shows the offer of an event's own investor.</summary>
public interface ICurrencyInvestorPopup
{
    /// <summary>True once the player has earned the reward, false when he declines.</summary>
    Task<bool> ShowAsync(LevelEventInvestorPopupModel offer, CancellationToken token);
}
