namespace Events;

/// <summary>What quests count only at the playground.</summary>
sealed class PlaygroundQuests : IAddsTo<QuestUniqueType, QuestKind>
{
    public IReadOnlyDictionary<QuestUniqueType, QuestKind> Entries => new Dictionary<QuestUniqueType, QuestKind>
    {
        [QuestUniqueType.earn_dogtags] = QuestKind.Of<EarnDogtagsQuest>(Icon.Rations, QuestKind.Peach),
        [QuestUniqueType.spend_dogtags] = QuestKind.Of<SpendDogtagsQuest>(Icon.Rations, QuestKind.Peach),
    };
}

sealed class EarnDogtagsQuest() : EarnCurrencyQuest(RewardId.CurrencyManagerCurrencyTanks);

sealed class SpendDogtagsQuest() : SpendCurrencyQuest(RewardId.CurrencyManagerCurrencyTanks);
