namespace Events;

/// <summary>What quests count only at the quarry.</summary>
sealed class QuarryQuests : IAddsTo<QuestUniqueType, QuestKind>
{
    public IReadOnlyDictionary<QuestUniqueType, QuestKind> Entries => new Dictionary<QuestUniqueType, QuestKind>
    {
        [QuestUniqueType.earn_gemsandwich] = QuestKind.Of<EarnGemSandwichQuest>(Icon.LampOil, QuestKind.Lilac),
        [QuestUniqueType.spend_gemsandwich] = QuestKind.Of<SpendGemSandwichQuest>(Icon.LampOil, QuestKind.Lilac),
    };
}

sealed class EarnGemSandwichQuest() : EarnCurrencyQuest(RewardId.CurrencyManagerCurrencyGemExtraction);

sealed class SpendGemSandwichQuest() : SpendCurrencyQuest(RewardId.CurrencyManagerCurrencyGemExtraction);
