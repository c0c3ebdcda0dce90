namespace Game;

/// <summary>How an ad ended. <see cref="Any"/> is for those who count them all.</summary>
public enum AdWatchType
{
    Any,
    RewardedWatched,
    InterstitialViewed,

    /// <summary>The reward was given without an ad: for a ticket, or because the offer was free.</summary>
    RewardedSkipped,
}
