namespace Game;

/// <summary>Quests, scenes and daily visits.</summary>
public sealed partial class QuestEvents
{
    /// <summary>With the quest's save key, before the reward is given.</summary>
    public event Action<string>? LevelQuestRewardClaiming;
    public void OnLevelQuestRewardClaiming(string pref) => LevelQuestRewardClaiming?.Invoke(pref);

    /// <summary>With the quest's save key.</summary>
    public event Action<string>? LevelQuestRewardGot;
    public void OnLevelQuestRewardGot(string pref) => LevelQuestRewardGot?.Invoke(pref);

    /// <summary>Raised with the number of the scene's level, counted from 0 over the whole game.</summary>
    public event Action<int>? CutSceneWatched;
    public void OnCutSceneWatched(int levelIndex) => CutSceneWatched?.Invoke(levelIndex);

    /// <summary>With the state, the number of places for evidence and how many are filled.</summary>
    public event Action<int, int, int>? EvidenceCollected;
    public void OnEvidenceAmountUpdated(int state, int maxAmount, int current) => EvidenceCollected?.Invoke(state, maxAmount, current);

    /// <summary>The player has looked up what a chest may hold.</summary>
    public event Action? DiscoverTheDetails;
    public void OnDiscoverTheDetails() => DiscoverTheDetails?.Invoke();

    public event Action<int>? LoginDayChanged;
    public void OnLoginDayChanged(int newValue) => LoginDayChanged?.Invoke(newValue);

    public event Action<string>? PromoReceived;
    public void OnNewPromoCodeReceived(string promo) => PromoReceived?.Invoke(promo);
}
