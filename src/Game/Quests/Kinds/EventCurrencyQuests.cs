namespace Game;

/// <summary>Each event has one of its own, for analytics call a quest by its class.</summary>
abstract class EarnCurrencyQuest(RewardId currency) : Quest
{
    protected override string TextKey => "quest_earn_wages";

    protected override string SubjectName => RewardLooks.Of(currency).Name.Localized();

    protected override void SubscribeToEvents() => AddRises(Data.GameStats.Get(currency).Balance);
}

abstract class SpendCurrencyQuest(RewardId currency) : Quest
{
    protected override string TextKey => "quest_spend_wages";

    protected override string SubjectName => RewardLooks.Of(currency).Name.Localized();

    protected override void SubscribeToEvents() => AddFalls(Data.GameStats.Get(currency).Balance);
}
