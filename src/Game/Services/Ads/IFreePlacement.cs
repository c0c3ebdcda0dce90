namespace Game;

/// <summary>Gives the reward of some ads without the ad, for something that the player has bought or earned.</summary>
public interface IFreePlacement
{
    bool IsFree(RewardedPlacement placement);

    /// <summary>He watches nothing any more, whatever a sponsor pays for.</summary>
    bool FreesAll => false;

    /// <summary>No ad comes that the player hasn't asked for.</summary>
    bool BringsPeace => false;
}
