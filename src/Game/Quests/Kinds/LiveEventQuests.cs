using R3;

namespace Game;

/// <summary>The best round counts.</summary>
sealed class GetToCardMadnessRoundQuest : Quest
{
    public override QuestPlace Place => QuestPlace.CardMadness;

    protected override void SubscribeToEvents() =>
        AddUpToGoal(Events.CardMadnessRoundAchieved.Select(round => Math.Max(0, round - GainedAmount)));
}

sealed class OpenVictorChestsQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Backyard;

    protected override void SubscribeToEvents() => Count(Events.VictorChestFound);
}

sealed class GetBattlePassEventLevelsQuest : Quest
{
    public override QuestPlace Place => QuestPlace.BattlePass;

    protected override string TextKey => EventType == ConcreteCalendarEventType.SpaceInvadersEvent ? "get_battle_pass_levels_ufo_quest" : "";

    ConcreteCalendarEventType EventType => Subject<ConcreteCalendarEventType>();

    protected override void SubscribeToEvents() => Count(Events.BattlePassEventLevelAchieved.Where(reached => reached.Event == EventType));
}

sealed class UpgradeStationInLevelEventQuest : Quest
{
    public override QuestPlace Place => QuestPlace.LevelEvent;

    LevelEventType EventType => Subject<LevelEventType>();

    protected override void SubscribeToEvents() => Count(Events.StationUpgradedInLevelEvent.Where(type => type == EventType));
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

    protected override void SubscribeToEvents() =>
        AddUpToGoal(Events.HybridEventCurrencySpent.Where(spent => spent.Event == EventType).Select(spent => (double)spent.Amount));
}
