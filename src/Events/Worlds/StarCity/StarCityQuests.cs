namespace Events;

/// <summary>What quests count only at Star City.</summary>
sealed class StarCityQuests : IAddsTo<QuestUniqueType, QuestKind>
{
    public IReadOnlyDictionary<QuestUniqueType, QuestKind> Entries => new Dictionary<QuestUniqueType, QuestKind>
    {
        [QuestUniqueType.earn_spacetequila] = QuestKind.Of<EarnSpaceTequilaQuest>(Icon.SpaceFood, QuestKind.Blue),
        [QuestUniqueType.spend_spacetequila] = QuestKind.Of<SpendSpaceTequilaQuest>(Icon.SpaceFood, QuestKind.Blue),
    };
}

sealed class EarnSpaceTequilaQuest() : EarnCurrencyQuest(RewardId.CurrencyManagerCurrencyStarCity);

sealed class SpendSpaceTequilaQuest() : SpendCurrencyQuest(RewardId.CurrencyManagerCurrencyStarCity);
