namespace Game;

/// <summary>The offer, and how far the player is on the way to the next one.</summary>
/// <param name="PreviousAmount">The number of ads after which the present step began.</param>
/// <param name="CurrentAmount">The number of ads that the player has watched.</param>
/// <param name="NextAmount">Ads after which the next step begins.</param>
/// <param name="IsLast">Whether this is already the best offer.</param>
public sealed record LevelEventInvestorPopupModel(
    RewardId Currency, int RewardAmount, int PreviousAmount, int CurrentAmount, int NextAmount, bool IsLast, bool IsFree);
