namespace Events;

/// <summary>What quests count only at the swamp.</summary>
sealed class SwampQuests : IAddsTo<QuestUniqueType, QuestKind>
{
    public IReadOnlyDictionary<QuestUniqueType, QuestKind> Entries => new Dictionary<QuestUniqueType, QuestKind>
    {
        [QuestUniqueType.earn_swampmoonshine] = QuestKind.Of<EarnSwampMoonshineQuest>(Icon.Gumbo, QuestKind.Blue),
        [QuestUniqueType.spend_swampmoonshine] = QuestKind.Of<SpendSwampMoonshineQuest>(Icon.Gumbo, QuestKind.Blue),
    };
}

sealed class EarnSwampMoonshineQuest() : EarnCurrencyQuest(RewardId.CurrencyManagerCurrencySwamp);

sealed class SpendSwampMoonshineQuest() : SpendCurrencyQuest(RewardId.CurrencyManagerCurrencySwamp);
