namespace LiveOps;

/// <summary>
/// What only the game knows of the player and rules may ask. Whoever knows some of it answers that and leaves the rest:
/// an amount of null is no value, and fits no rule.
/// </summary>
public interface IClientValueSource
{
    /// <summary>The contexts that are played now: the core game, and events by their external ids.</summary>
    IEnumerable<string> GetPlayingEventExternalIds() => [];

    /// <summary>For each station its id and level, by context.</summary>
    IReadOnlyList<CombinedHash<int>> GetStationLevels() => [];

    IReadOnlyList<CombinedHash<int>> GetStationCounts() => [];
    IReadOnlyList<CombinedHash<int>> GetLeaderboardPlaces() => [];
    IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => [];
    IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => [];

    int? GetGameLevel() => null;
    int? GetStarLevel() => null;
    int? GetQuestsCompleted() => null;
    bool? IsShopUnlocked() => null;
    bool? IsGemPassActive() => null;

    int? GetCurrencyBalance(ItemType currency) => null;
    int? GetManagerCardBalance(ManagerCardType card) => null;
    int? GetVaultCardBalance(VaultCardType card) => null;
    int? GetBoosterBalance(BoosterType booster) => null;

    int? GetCurrencySpend(ItemType currency) => null;

    /// <summary>What was missing for the last purchase, and the least and most that is missing for any.</summary>
    (int Last, int Min, int Max)? GetCurrencyDeficit(ItemType currency) => null;

    /// <summary>
    /// What has just happened to a station or in a mine. Whoever fires such a trigger notes it right before.
    /// </summary>
    CombinedHash<int>? GetTriggered(TriggerType trigger) => null;

    /// <summary>The same for the number of the currency, card or booster that has just come for the first time.</summary>
    int? GetFirstTimeReceived(TriggerType trigger) => null;
}
