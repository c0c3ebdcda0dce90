namespace Game;

/// <summary>Makes rewards larger: a card, a booster, a winning streak.</summary>
public interface IRewardFactor
{
    float GetFactor(Reward reward);
}
