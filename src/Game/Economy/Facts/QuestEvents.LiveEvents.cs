namespace Game;

/// <summary>Facts about live events.</summary>
public sealed partial class QuestEvents
{
    public event Action? LevelUpgradesBoughtInLevelEvent;
    public void OnLevelUpgradesBoughtInLevelEvent() => LevelUpgradesBoughtInLevelEvent?.Invoke();

    public event Action<LevelEventType>? StationUpgradedInLevelEvent;
    public void OnStationUpgradedInLevelEvent(LevelEventType levelEventType) => StationUpgradedInLevelEvent?.Invoke(levelEventType);

    /// <summary>The player has reached the last step of an event's battle pass.</summary>
    public event Action<LevelEventType>? LevelEventBattlePassCompleted;
    public void OnLevelEventBattlePassCompleted(LevelEventType type) => LevelEventBattlePassCompleted?.Invoke(type);

    /// <summary>Once for every level of an event's track, with its number.</summary>
    public event Action<ConcreteCalendarEventType, int>? BattlePassEventLevelAchieved;
    public void OnBattlePassEventLevelGot(ConcreteCalendarEventType eventType, int level) => BattlePassEventLevelAchieved?.Invoke(eventType, level);

    public event Action<ConcreteCalendarEventType>? BattlePassRewardClaimed;
    public void OnBattlePassRewardClaimed(ConcreteCalendarEventType battlePassType) => BattlePassRewardClaimed?.Invoke(battlePassType);

    /// <summary>Once for every step of a festival's ladder.</summary>
    public event Action<ConcreteCalendarEventType>? HybridEventRewardClaimed;
    public void OnHybridEventRewardClaimed(ConcreteCalendarEventType type) => HybridEventRewardClaimed?.Invoke(type);

    /// <summary>Raised with the amount that was spent.</summary>
    public event Action<HybridEventType, int>? HybridEventCurrencySpent;
    public void OnHybridEventCurrencySpent(HybridEventType eventType, int amount) => HybridEventCurrencySpent?.Invoke(eventType, amount);

    /// <summary>With the level of the deck afterwards.</summary>
    public event Action<int>? CardMadnessCompleted;
    public void OnCardMadnessCompleted(int deckLevel) => CardMadnessCompleted?.Invoke(deckLevel);

    /// <summary>Raised with the number of rounds won so far in this game.</summary>
    public event Action<int>? CardMadnessRoundAchieved;
    public void OnCardMadnessRoundAchieved(int round) => CardMadnessRoundAchieved?.Invoke(round);

    public event Action? CardMadnessTutorCompleted;
    public void OnCardMadnessTutorCompleted() => CardMadnessTutorCompleted?.Invoke();

    public event Action? VictorChestFound;
    public void OnVictorChestFound() => VictorChestFound?.Invoke();

    public event Action? GoldRushCellDug;
    public void OnGoldRushCellDug() => GoldRushCellDug?.Invoke();
}
