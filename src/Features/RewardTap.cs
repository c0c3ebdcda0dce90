namespace Features;

/// <summary>A reward that is part of a picture. A tap tells what it is.</summary>
class RewardTap(Reward reward) : Button
{
    public Reward Reward => reward;

    void Construct(IEnumerable<IRewardVisualSource> sources, TipController tips) => Clicked += () => tips.Tell(reward, sources, Rect);
}
