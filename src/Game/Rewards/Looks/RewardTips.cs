namespace Game;

public static class RewardTips
{
    /// <summary>Tells what a reward is: in a window of its own, or else by its name.</summary>
    public static void Tell(this TipController tips, Reward reward, IEnumerable<IRewardVisualSource> sources, Rect at)
    {
        if (!sources.Any(source => source.TryShowPreview(reward)))
            tips.ShowTip(NameOf(reward), at);
    }

    /// <summary>Of a manager whom chance will choose, the rarity is all that is known, so it stands above.</summary>
    static string NameOf(Reward reward)
    {
        var (name, cards) = (RewardLooks.Of(reward).Name.LocalizedOrTerm(), FeatureLooks.Exchange(reward).ID);
        return RewardIdHelper.RandomManagerCards.Contains(cards) ? $"{RewardIdHelper.RandomManagerCards.KeyOf(cards)}".Localized() + "\n" + name : name;
    }
}
