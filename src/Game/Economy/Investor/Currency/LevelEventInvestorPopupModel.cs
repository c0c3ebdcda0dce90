namespace Game;

/// <summary>The offer, and how far the player is on the way to the next one.</summary>
/// <param name="PreviousAmount">Ads after which this step began.</param>
/// <param name="CurrentAmount">Ads watched.</param>
/// <param name="NextAmount">Ads after which the next step begins.</param>
/// <param name="IsLast">There is no better offer to come.</param>
public sealed record LevelEventInvestorPopupModel(
    RewardId Currency, int RewardAmount, int PreviousAmount, int CurrentAmount, int NextAmount, bool IsLast, bool IsFree);
