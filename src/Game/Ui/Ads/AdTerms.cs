using Engine;

namespace Game;

/// <summary>What the player gives for what a rewarded button offers.</summary>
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
/// Knows what a player gives for what sponsors pay for: nothing, a ticket, or his time. Whatever leads to such a button shows the same as the button.
/// </summary>
public sealed class AdTerms(MAds ads, GameStats stats)
{
    readonly BalanceProvider _tickets = stats.Get(RewardId.CurrencyAdTicket);

    /// <summary>Where he needs to give something.</summary>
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
