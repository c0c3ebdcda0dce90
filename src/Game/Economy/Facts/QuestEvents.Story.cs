using R3;

namespace Game;

/// <summary>Quests, scenes and daily visits.</summary>
public sealed partial class QuestEvents
{
    readonly Subject<string> _levelQuestRewardClaiming = new(), _levelQuestRewardGot = new(), _promoReceived = new();
    readonly Subject<int> _cutSceneWatched = new(), _loginDayChanged = new();
    readonly Subject<(int State, int Places, int Filled)> _evidenceCollected = new();
    readonly Subject<Unit> _discoverTheDetails = new();

    /// <summary>With the quest's save key, before the reward is given.</summary>
    public Observable<string> LevelQuestRewardClaiming => _levelQuestRewardClaiming;
    public void OnLevelQuestRewardClaiming(string pref) => _levelQuestRewardClaiming.OnNext(pref);

    /// <summary>With the quest's save key.</summary>
    public Observable<string> LevelQuestRewardGot => _levelQuestRewardGot;
    public void OnLevelQuestRewardGot(string pref) => _levelQuestRewardGot.OnNext(pref);

    /// <summary>Raised with the number of the scene's level, counted from 0 over the whole game.</summary>
    public Observable<int> CutSceneWatched => _cutSceneWatched;
    public void OnCutSceneWatched(int levelIndex) => _cutSceneWatched.OnNext(levelIndex);

    /// <summary>With the state, the number of places for evidence and how many are filled.</summary>
    public Observable<(int State, int Places, int Filled)> EvidenceCollected => _evidenceCollected;
    public void OnEvidenceAmountUpdated(int state, int maxAmount, int current) => _evidenceCollected.OnNext((state, maxAmount, current));

    /// <summary>The player has looked up what a chest may hold.</summary>
    public Observable<Unit> DiscoverTheDetails => _discoverTheDetails;
    public void OnDiscoverTheDetails() => _discoverTheDetails.OnNext(default);

    public Observable<int> LoginDayChanged => _loginDayChanged;
    public void OnLoginDayChanged(int newValue) => _loginDayChanged.OnNext(newValue);

    public Observable<string> PromoReceived => _promoReceived;
    public void OnNewPromoCodeReceived(string promo) => _promoReceived.OnNext(promo);
}
