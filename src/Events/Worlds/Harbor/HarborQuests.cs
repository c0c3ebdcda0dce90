namespace Events;

/// <summary>What quests count only at the harbor.</summary>
sealed class HarborQuests : IAddsTo<QuestUniqueType, QuestKind>
{
    public IReadOnlyDictionary<QuestUniqueType, QuestKind> Entries => new Dictionary<QuestUniqueType, QuestKind>
    {
        [QuestUniqueType.earn_whiskiller] = QuestKind.Of<EarnWhiskillerQuest>(Icon.Favour, QuestKind.Blue),
        [QuestUniqueType.spend_whiskiller] = QuestKind.Of<SpendWhiskillerQuest>(Icon.Favour, QuestKind.Blue),
    };
}

sealed class EarnWhiskillerQuest() : EarnCurrencyQuest(RewardId.CurrencyManagerCurrencyMafia);

sealed class SpendWhiskillerQuest() : SpendCurrencyQuest(RewardId.CurrencyManagerCurrencyMafia);
