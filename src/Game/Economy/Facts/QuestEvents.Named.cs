namespace Game;

/// <summary>Facts that remote values refer to by name: a certain card, scene or place.</summary>
public sealed partial class QuestEvents
{
    public event Action<CardFact>? CardChanged;
    public void OnCardChanged(CardFact card) => CardChanged?.Invoke(card);

    /// <summary>Raised with what the rewarded ad was watched for.</summary>
    public event Action<AdViewType>? AdViewWatched;
    public void OnAdViewWatched(AdViewType type) => AdViewWatched?.Invoke(type);

    /// <summary>With the save key of the scene or lesson.</summary>
    public event Action<string>? CutsceneFinished;
    public void OnCutsceneFinished(string key) => CutsceneFinished?.Invoke(key);

    /// <summary>With the number of the badge's tier.</summary>
    public event Action<int>? AchievementReceived;
    public void OnAchievementReceived(int id) => AchievementReceived?.Invoke(id);

    /// <summary>A live event is over, and the player's place in it is known. Raised with the event's external id and the place.</summary>
    public event Action<string, int>? LeaderboardPlaceAchieved;
    public void OnLeaderboardPlaceAchieved(string externalId, int place) => LeaderboardPlaceAchieved?.Invoke(externalId, place);
}

/// <summary>A card was received or upgraded.</summary>
/// <param name="Rarity">Managers use the same numbers for their rarities.</param>
/// <param name="Level">The level after an upgrade; 0 for a card that was received.</param>
public readonly record struct CardFact(CardFactKind Kind, string Id, VaultBuffRarity Rarity, int Level = 0);

public enum CardFactKind { Manager, Vault, VaultRecipe }
