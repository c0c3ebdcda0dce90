namespace Game;

/// <summary>What a commercial pays now, and how far it is to more.</summary>
/// <param name="CurrentLevel">From 0.</param>
/// <param name="WatchedAds">Of those that the next level needs.</param>
/// <param name="NeedWatchAds">0 where the amount doesn't grow with commercials, or not any more.</param>
public sealed record ScaleRewardsModel(Reward CurrentReward, Reward NextReward, int CurrentLevel, int WatchedAds, int NeedWatchAds)
{
    public bool IsGrowing => NeedWatchAds > 0;
}

/// <summary>How currencies are offered for commercials.</summary>
public enum ScaleRewardsPlacementVariant
{
    /// <summary>The amounts don't grow.</summary>
    None,

    /// <summary>The amounts grow with the player's level.</summary>
    JustButtons,

    /// <summary>The amounts grow with the commercials that the player has watched, and a popup shows how.</summary>
    ButtonsWithPopup,

    /// <summary>The same, on banners that take turns.</summary>
    ScrollBanners,
}

/// <summary>Raises what commercials pay: a perk, a purchase.</summary>
public interface IScaleRewardPerk
{
    float GetMultiplier(RewardId currency);

    /// <summary>How many commercials can be watched for it, if that is more than usual.</summary>
    int GetAttempts(RewardId currency) => 0;
}
