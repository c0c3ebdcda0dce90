namespace Game;

/// <summary>Makes commercials pay more: what they gave five times, they give six times.</summary>
public interface ICommercialBonus
{
    /// <summary>Asked where a commercial multiplies a reward: the star screen and the offline income.</summary>
    int GetExtraTimes(RewardedPlacement placement);
}
