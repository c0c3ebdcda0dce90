namespace Game;

/// <summary>Gives the reward of some ads without the ad, for something that the player has bought or earned.</summary>
public interface IFreePlacement
{
    bool IsFree(RewardedPlacement placement);

    /// <summary>The player gets all but a few rewards without watching an ad.</summary>
    bool FreesAll => false;

    /// <summary>Only ads that the player asks for are shown.</summary>
    bool BringsPeace => false;
}
