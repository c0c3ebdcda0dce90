namespace Game;

/// <summary>Makes rewards larger: a card, a booster, a winning streak.</summary>
public interface IRewardFactor
{
    /// <summary>Whether it also makes more of an amount that is fixed.</summary>
    bool HoldsForFixedAmounts => false;

    float GetFactor(Reward reward);
}
