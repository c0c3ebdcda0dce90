namespace Game;

/// <summary>How an ad ended. Listeners use <see cref="Any"/> to count all of them.</summary>
public enum AdWatchType
{
    Any,
    RewardedWatched,
    InterstitialViewed,

    /// <summary>The reward was given without an ad: for a ticket, or because the offer was free.</summary>
    RewardedSkipped,
}
