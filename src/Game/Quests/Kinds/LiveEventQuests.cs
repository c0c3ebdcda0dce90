using R3;

namespace Game;

/// <summary>The best round counts.</summary>
sealed class GetToCardMadnessRoundQuest : Quest
{
    public override QuestPlace Place => QuestPlace.CardMadness;

    protected override void SubscribeToEvents() =>
        AddUpToGoal(Facts<int>(on => Events.CardMadnessRoundAchieved += on, off => Events.CardMadnessRoundAchieved -= off)
            .Select(round => Math.Max(0, round - GainedAmount)));
}

sealed class OpenVictorChestsQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Backyard;

    protected override void SubscribeToEvents() => Count(on => Events.VictorChestFound += on, off => Events.VictorChestFound -= off);
}

sealed class GetBattlePassEventLevelsQuest : Quest
{
    public override QuestPlace Place => QuestPlace.BattlePass;

    protected override string TextKey => EventType == ConcreteCalendarEventType.SpaceInvadersEvent ? "get_battle_pass_levels_ufo_quest" : "";

    ConcreteCalendarEventType EventType => Subject<ConcreteCalendarEventType>();

    protected override void SubscribeToEvents() => AddUpToGoal(Observable.FromEvent<Action<ConcreteCalendarEventType, int>, double>(
        add => (type, _) => add(type == EventType ? 1 : 0),
        on => Events.BattlePassEventLevelAchieved += on, off => Events.BattlePassEventLevelAchieved -= off));
}

sealed class UpgradeStationInLevelEventQuest : Quest
{
    public override QuestPlace Place => QuestPlace.LevelEvent;

    LevelEventType EventType => Subject<LevelEventType>();

    protected override void SubscribeToEvents() => Count(
        Facts<LevelEventType>(on => Events.StationUpgradedInLevelEvent += on, off => Events.StationUpgradedInLevelEvent -= off).Where(type => type == EventType));
}

sealed class SpendHybridEventCurrencyQuest : Quest
{
    public override QuestPlace Place => QuestPlace.HybridEvent;

    protected override string TextKey => EventType switch
    {
        HybridEventType.Barbecue_season => "spend_hybrid_currency_quest_bbq",
        HybridEventType.Burning_fest => "spend_hybrid_currency_quest_burning",
        _ => "",
    };

    HybridEventType EventType => Subject<HybridEventType>();

    protected override void SubscribeToEvents() => AddUpToGoal(Observable.FromEvent<Action<HybridEventType, int>, double>(
        add => (type, amount) => add(type == EventType ? amount : 0),
        on => Events.HybridEventCurrencySpent += on, off => Events.HybridEventCurrencySpent -= off));
}
