namespace Game;

public static class RewardTips
{
    /// <summary>Tells what a reward is: in a window of its own, or else by its name.</summary>
    public static void Tell(this TipController tips, Reward reward, IEnumerable<IRewardVisualSource> sources, Rect at)
    {
        if (!sources.Any(source => source.TryShowPreview(reward)))
            tips.ShowTip(NameOf(reward), at);
    }

    /// <summary>What it is stands above its name. Of a manager whom chance will choose, the rarity is all that is known, so that stands there.</summary>
    static string NameOf(Reward reward)
    {
        var (look, cards) = (RewardLooks.Of(reward), FeatureLooks.Exchange(reward).ID);
        var kind = RewardIdHelper.RandomManagerCards.Contains(cards) ? $"{RewardIdHelper.RandomManagerCards.KeyOf(cards)}" : look.Kind;
        return (kind is null ? "" : kind.Localized() + "\n") + look.Name.LocalizedOrTerm();
    }
}
