namespace Game;

/// <summary>What a rewarded button asks of the player.</summary>
public enum RewardedButtonState
{
    None,

    /// <summary>No commercial is there yet.</summary>
    Waiting,
    Ready,
    Ticket,
    Free,
}

/// <summary>
/// Knows what the player gives for a reward that sponsors pay for: nothing, a ticket, or the time for a commercial. Whatever leads to a rewarded
/// button shows the same price as the button itself.
/// </summary>
public sealed class AdTerms(MAds ads, GameStats stats)
{
    readonly BalanceProvider _tickets = stats.Get(RewardId.CurrencyAdTicket);

    /// <summary>The price wherever the reward isn't free for this player.</summary>
    public RewardedButtonState Price => _tickets.HasBalance ? RewardedButtonState.Ticket : ads.IsRewardedAdReady() ? RewardedButtonState.Ready : RewardedButtonState.Waiting;

    public RewardedButtonState Of(RewardedPlacement placement) => ads.IsFree(placement) ? RewardedButtonState.Free : Price;

    /// <summary>A gift, a ticket or a camera.</summary>
    public Sprite PictureOf(RewardedPlacement placement) => Of(placement) switch
    {
        RewardedButtonState.Free => Icon.Gift,
        RewardedButtonState.Ticket => Icon.Ticket,
        _ => Icon.Video,
    };
}
