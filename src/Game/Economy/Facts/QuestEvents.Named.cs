using R3;

namespace Game;

/// <summary>Facts that remote values refer to by name: a certain card, scene or place.</summary>
public sealed partial class QuestEvents
{
    readonly Subject<CardFact> _cardChanged = new();
    readonly Subject<AdViewType> _adViewWatched = new();
    readonly Subject<string> _cutsceneFinished = new();
    readonly Subject<int> _achievementReceived = new();
    readonly Subject<(string Event, int Place)> _leaderboardPlaceAchieved = new();

    public Observable<CardFact> CardChanged => _cardChanged;
    public void OnCardChanged(CardFact card) => _cardChanged.OnNext(card);

    /// <summary>Raised with what the rewarded ad was watched for.</summary>
    public Observable<AdViewType> AdViewWatched => _adViewWatched;
    public void OnAdViewWatched(AdViewType type) => _adViewWatched.OnNext(type);

    /// <summary>With the save key of the scene or lesson.</summary>
    public Observable<string> CutsceneFinished => _cutsceneFinished;
    public void OnCutsceneFinished(string key) => _cutsceneFinished.OnNext(key);

    /// <summary>With the number of the badge's tier.</summary>
    public Observable<int> AchievementReceived => _achievementReceived;
    public void OnAchievementReceived(int id) => _achievementReceived.OnNext(id);

    /// <summary>A live event is over, and the player's place in it is known. Raised with the event's external id and the place.</summary>
    public Observable<(string Event, int Place)> LeaderboardPlaceAchieved => _leaderboardPlaceAchieved;
    public void OnLeaderboardPlaceAchieved(string externalId, int place) => _leaderboardPlaceAchieved.OnNext((externalId, place));
}

/// <summary>A card was received or upgraded.</summary>
/// <param name="Rarity">Managers use the same numbers for their rarities.</param>
/// <param name="Level">The level after an upgrade; 0 for a card that was received.</param>
public readonly record struct CardFact(CardFactKind Kind, string Id, VaultBuffRarity Rarity, int Level = 0);

public enum CardFactKind { Manager, Vault, VaultRecipe }
