namespace Game;

public enum AdResult
{
    Watched,
    ClosedEarly,

    /// <summary>There was nothing to see.</summary>
    Failed,
}

/// <summary>Brings an ad onto the screen.</summary>
public interface IAdsProvider
{
    /// <summary>An ad can begin at once.</summary>
    bool IsReady { get; }

    /// <summary>Ends when the ad is off the screen. Neither a failure nor the end of the game's run is thrown.</summary>
    /// <param name="isRewarded">The player has asked for it, and loses something if he closes it early.</param>
    Task<AdResult> Show(bool isRewarded, CancellationToken token);
}
