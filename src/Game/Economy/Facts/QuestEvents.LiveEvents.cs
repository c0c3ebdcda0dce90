using R3;

namespace Game;

/// <summary>Facts about live events.</summary>
public sealed partial class QuestEvents
{
    readonly Subject<Unit>
        _levelUpgradesBoughtInLevelEvent = new(), _cardMadnessTutorCompleted = new(), _victorChestFound = new(), _goldRushCellDug = new();
    readonly Subject<LevelEventType> _stationUpgradedInLevelEvent = new(), _levelEventBattlePassCompleted = new();
    readonly Subject<(ConcreteCalendarEventType Event, int Level)> _battlePassEventLevelAchieved = new();
    readonly Subject<ConcreteCalendarEventType> _battlePassRewardClaimed = new(), _hybridEventRewardClaimed = new();
    readonly Subject<(HybridEventType Event, int Amount)> _hybridEventCurrencySpent = new();
    readonly Subject<int> _cardMadnessCompleted = new(), _cardMadnessRoundAchieved = new();

    public Observable<Unit> LevelUpgradesBoughtInLevelEvent => _levelUpgradesBoughtInLevelEvent;
    public void OnLevelUpgradesBoughtInLevelEvent() => _levelUpgradesBoughtInLevelEvent.OnNext(default);

    public Observable<LevelEventType> StationUpgradedInLevelEvent => _stationUpgradedInLevelEvent;
    public void OnStationUpgradedInLevelEvent(LevelEventType levelEventType) => _stationUpgradedInLevelEvent.OnNext(levelEventType);

    /// <summary>The player has reached the last step of an event's battle pass.</summary>
    public Observable<LevelEventType> LevelEventBattlePassCompleted => _levelEventBattlePassCompleted;
    public void OnLevelEventBattlePassCompleted(LevelEventType type) => _levelEventBattlePassCompleted.OnNext(type);

    /// <summary>Once for every level of an event's track, with its number.</summary>
    public Observable<(ConcreteCalendarEventType Event, int Level)> BattlePassEventLevelAchieved => _battlePassEventLevelAchieved;
    public void OnBattlePassEventLevelGot(ConcreteCalendarEventType eventType, int level) => _battlePassEventLevelAchieved.OnNext((eventType, level));

    public Observable<ConcreteCalendarEventType> BattlePassRewardClaimed => _battlePassRewardClaimed;
    public void OnBattlePassRewardClaimed(ConcreteCalendarEventType battlePassType) => _battlePassRewardClaimed.OnNext(battlePassType);

    /// <summary>Once for every step of a festival's ladder.</summary>
    public Observable<ConcreteCalendarEventType> HybridEventRewardClaimed => _hybridEventRewardClaimed;
    public void OnHybridEventRewardClaimed(ConcreteCalendarEventType type) => _hybridEventRewardClaimed.OnNext(type);

    /// <summary>Raised with the amount that was spent.</summary>
    public Observable<(HybridEventType Event, int Amount)> HybridEventCurrencySpent => _hybridEventCurrencySpent;
    public void OnHybridEventCurrencySpent(HybridEventType eventType, int amount) => _hybridEventCurrencySpent.OnNext((eventType, amount));

    /// <summary>With the level of the deck afterwards.</summary>
    public Observable<int> CardMadnessCompleted => _cardMadnessCompleted;
    public void OnCardMadnessCompleted(int deckLevel) => _cardMadnessCompleted.OnNext(deckLevel);

    /// <summary>Raised with the number of rounds won so far in this game.</summary>
    public Observable<int> CardMadnessRoundAchieved => _cardMadnessRoundAchieved;
    public void OnCardMadnessRoundAchieved(int round) => _cardMadnessRoundAchieved.OnNext(round);

    public Observable<Unit> CardMadnessTutorCompleted => _cardMadnessTutorCompleted;
    public void OnCardMadnessTutorCompleted() => _cardMadnessTutorCompleted.OnNext(default);

    public Observable<Unit> VictorChestFound => _victorChestFound;
    public void OnVictorChestFound() => _victorChestFound.OnNext(default);

    public Observable<Unit> GoldRushCellDug => _goldRushCellDug;
    public void OnGoldRushCellDug() => _goldRushCellDug.OnNext(default);
}
