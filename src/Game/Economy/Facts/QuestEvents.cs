namespace Game;

/// <summary>
/// Tells quests, achievements and tutorials what happens on the level. A fact is told once, to those who listen at that moment.
/// </summary>
public sealed partial class QuestEvents
{
    /// <summary>A served car leaves its station.</summary>
    public event Action? VisitorServed;
    public void OnVisitorServed() => VisitorServed?.Invoke();

    public event Action? SubStationBuilt;
    public void OnSubStationBuilt() => SubStationBuilt?.Invoke();

    /// <summary>The player is buying an empty lot; the business isn't there yet.</summary>
    public event Action<StationType>? BuildingUnlocking;
    public void OnBuildingUnlocking(StationType stationType) => BuildingUnlocking?.Invoke(stationType);

    public event Action? BuildingRenovated;
    public void OnBuildingRenovated() => BuildingRenovated?.Invoke();

    public event Action? LevelUpgradesBought;
    public void OnLevelUpgradesBought() => LevelUpgradesBought?.Invoke();

    /// <summary>An income pin was tapped.</summary>
    public event Action? HandCollected;
    public void OnHandCollected() => HandCollected?.Invoke();

    /// <summary>The player hurried somebody along.</summary>
    public event Action? CharacterPushed;
    public void OnCharacterPushed() => CharacterPushed?.Invoke();

    public event Action? WorkerHired;
    public void OnWorkerHired() => WorkerHired?.Invoke();

    public event Action? StarEarned;
    public void OnStarEarned() => StarEarned?.Invoke();

    /// <summary>Begun and finished on the same day.</summary>
    public event Action? CompleteLevelFromStartToFinish;
    public void OnLevelCompletedFromStartToFinish() => CompleteLevelFromStartToFinish?.Invoke();

    /// <summary>The player has taken what a quest of the day brings.</summary>
    public event Action? ChallengeQuestClaimed;
    public void OnChallengeQuestClaimed() => ChallengeQuestClaimed?.Invoke();

    public event Action? GameplayStarted;
    public void OnGameplayStarted() => GameplayStarted?.Invoke();

    /// <summary>A second of play; none passes while an ad fills the screen.</summary>
    public event Action<float>? GameTimePassed;
    public void OnGameTimePassed(float timePassed) => GameTimePassed?.Invoke(timePassed);

    /// <summary>With the seconds away that were paid.</summary>
    public event Action<SafeDouble>? OfflineIncomeClaimed;
    public void OnOfflineIncomeClaimed(SafeDouble offlineTime) => OfflineIncomeClaimed?.Invoke(offlineTime);

    /// <summary>With the order's number. Told again whenever a level begins, until the player has taken his pay.</summary>
    public event Action<int>? OrderFinished;
    public void OnOrderFinished(int order) => OrderFinished?.Invoke(order);

    /// <summary>The player has taken the pay of a fuel order.</summary>
    public event Action? OrderPaid;
    public void OnOrderPaid() => OrderPaid?.Invoke();
}
