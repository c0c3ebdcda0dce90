using Engine;

namespace Game;

public static class RewardTips
{
    /// <summary>Tells what a reward is: in a window of its own, or else by its name.</summary>
    public static void Tell(this TipController tips, Reward reward, IEnumerable<IRewardVisualSource> sources, Rect at)
    {
        if (!sources.Any(source => source.TryShowPreview(reward)))
            tips.ShowTip(RewardLooks.Of(reward).Name, at);
    }
}
