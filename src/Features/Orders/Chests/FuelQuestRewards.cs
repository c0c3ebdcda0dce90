namespace Features;

/// <summary>Puts fuel chests among the rewards of quest chapters. Where there are no fuel orders, quests that would bring something for them bring gems.</summary>
sealed class FuelQuestRewards(OrdersActivator activator, FuelOrdersBalanceProvider balance, OrdersCollection collection) : IQuestRewards
{
    const int GemsForReagents = 2;

    public QuestChapter Change(QuestChapter chapter, int index)
    {
        if (!activator.IsActive)
            return chapter with { Quests = [.. chapter.Quests.Select(WithoutReagents)] };
        // A player who has never found a piece of a recipe doesn't know what such a chest is.
        if (!balance.Recipes.Any(recipe => collection.CountPieces(recipe) > 0))
            return chapter;
        var gifts = balance.Data.ChestSources.Chapters
            .Where(gift => gift is { Amount: > 0, Reward: >= 0 } && gift.Chapter == index && gift.Reward < chapter.Rewards.Count)
            .DistinctBy(gift => gift.Reward)
            .ToLookup(gift => gift.Mode, gift => (gift.Reward, Chest: FuelChests.TypeOf(gift.Grade).AsReward(RewardSource.QuestChapter, gift.Amount)));
        var replaced = gifts[FuelChapterChestMode.Replace].ToDictionary();
        return chapter with
        {
            Rewards = [.. chapter.Rewards.Select((reward, place) => replaced.GetValueOrDefault(place, reward))],
            Extras = gifts[FuelChapterChestMode.Add].ToDictionary(),
        };
    }

    static QuestDefinition WithoutReagents(QuestDefinition quest) =>
        quest.Reward.Type == RewardType.Order ? quest with { Reward = new(RewardId.CurrencyGem, RewardType.Currency, GemsForReagents, RewardSource.LevelQuest) } : quest;
}
