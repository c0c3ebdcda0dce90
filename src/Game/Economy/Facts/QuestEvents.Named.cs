namespace Game;

/// <summary>Moments that remote values refer to by name: which card it was, which scene, which place.</summary>
public sealed partial class QuestEvents
{
    public event Action<CardFact>? CardChanged;
    public void OnCardChanged(CardFact card) => CardChanged?.Invoke(card);

    /// <summary>What a rewarded ad was watched for.</summary>
    public event Action<AdViewType>? AdViewWatched;
    public void OnAdViewWatched(AdViewType type) => AdViewWatched?.Invoke(type);

    /// <summary>With the save key of the scene or lesson.</summary>
    public event Action<string>? CutsceneFinished;
    public void OnCutsceneFinished(string key) => CutsceneFinished?.Invoke(key);

    /// <summary>With the number of the badge's tier.</summary>
    public event Action<int>? AchievementReceived;
    public void OnAchievementReceived(int id) => AchievementReceived?.Invoke(id);

    /// <summary>A live event is over, and the player's place in it is known. With the event's external id.</summary>
    public event Action<string, int>? LeaderboardPlaceAchieved;
    public void OnLeaderboardPlaceAchieved(string externalId, int place) => LeaderboardPlaceAchieved?.Invoke(externalId, place);
}

/// <summary>Something has become of a card.</summary>
/// <param name="Rarity">The number is the same for managers.</param>
/// <param name="Level">After an upgrade; 0 for one that was received.</param>
public readonly record struct CardFact(CardFactKind Kind, string Id, VaultBuffRarity Rarity, int Level = 0);

public enum CardFactKind { Manager, Vault, VaultRecipe }
