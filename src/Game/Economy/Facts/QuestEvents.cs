using R3;

namespace Game;

/// <summary>
/// Tells quests, achievements and tutorials what happens on the level. A fact is told once, to those who listen at that moment.
/// </summary>
public sealed partial class QuestEvents
{
    readonly Subject<Unit>
        _visitorServed = new(), _subStationBuilt = new(), _buildingRenovated = new(), _levelUpgradesBought = new(), _handCollected = new(),
        _characterPushed = new(), _workerHired = new(), _starEarned = new(), _completeLevelFromStartToFinish = new(),
        _challengeQuestClaimed = new(), _gameplayStarted = new(), _orderPaid = new();
    readonly Subject<StationType> _buildingUnlocking = new();
    readonly Subject<float> _gameTimePassed = new();
    readonly Subject<SafeDouble> _offlineIncomeClaimed = new();
    readonly Subject<int> _orderFinished = new();

    /// <summary>A served car leaves its station.</summary>
    public Observable<Unit> VisitorServed => _visitorServed;
    public void OnVisitorServed() => _visitorServed.OnNext(default);

    public Observable<Unit> SubStationBuilt => _subStationBuilt;
    public void OnSubStationBuilt() => _subStationBuilt.OnNext(default);

    /// <summary>The player is buying an empty lot; the business isn't there yet.</summary>
    public Observable<StationType> BuildingUnlocking => _buildingUnlocking;
    public void OnBuildingUnlocking(StationType stationType) => _buildingUnlocking.OnNext(stationType);

    public Observable<Unit> BuildingRenovated => _buildingRenovated;
    public void OnBuildingRenovated() => _buildingRenovated.OnNext(default);

    public Observable<Unit> LevelUpgradesBought => _levelUpgradesBought;
    public void OnLevelUpgradesBought() => _levelUpgradesBought.OnNext(default);

    /// <summary>An income pin was tapped.</summary>
    public Observable<Unit> HandCollected => _handCollected;
    public void OnHandCollected() => _handCollected.OnNext(default);

    /// <summary>The player hurried somebody along.</summary>
    public Observable<Unit> CharacterPushed => _characterPushed;
    public void OnCharacterPushed() => _characterPushed.OnNext(default);

    public Observable<Unit> WorkerHired => _workerHired;
    public void OnWorkerHired() => _workerHired.OnNext(default);

    public Observable<Unit> StarEarned => _starEarned;
    public void OnStarEarned() => _starEarned.OnNext(default);

    /// <summary>Begun and finished on the same day.</summary>
    public Observable<Unit> CompleteLevelFromStartToFinish => _completeLevelFromStartToFinish;
    public void OnLevelCompletedFromStartToFinish() => _completeLevelFromStartToFinish.OnNext(default);

    /// <summary>The player has taken what a quest of the day brings.</summary>
    public Observable<Unit> ChallengeQuestClaimed => _challengeQuestClaimed;
    public void OnChallengeQuestClaimed() => _challengeQuestClaimed.OnNext(default);

    public Observable<Unit> GameplayStarted => _gameplayStarted;
    public void OnGameplayStarted() => _gameplayStarted.OnNext(default);

    /// <summary>A second of play; none passes while an ad fills the screen.</summary>
    public Observable<float> GameTimePassed => _gameTimePassed;
    public void OnGameTimePassed(float timePassed) => _gameTimePassed.OnNext(timePassed);

    /// <summary>With the seconds away that were paid.</summary>
    public Observable<SafeDouble> OfflineIncomeClaimed => _offlineIncomeClaimed;
    public void OnOfflineIncomeClaimed(SafeDouble offlineTime) => _offlineIncomeClaimed.OnNext(offlineTime);

    /// <summary>With the order's number. Told again whenever a level begins, until the player has taken his pay.</summary>
    public Observable<int> OrderFinished => _orderFinished;
    public void OnOrderFinished(int order) => _orderFinished.OnNext(order);

    /// <summary>The player has taken the pay of a fuel order.</summary>
    public Observable<Unit> OrderPaid => _orderPaid;
    public void OnOrderPaid() => _orderPaid.OnNext(default);
}
