namespace LiveOps;

/// <summary>What only the game knows of the player and rules may ask. A negative amount means that there is no such thing.</summary>
public interface IClientValueSource
{
    /// <summary>The contexts that are played now: the core game, and events by their external ids.</summary>
    IEnumerable<string> GetPlayingEventExternalIds();

    /// <summary>For each station its id and level, by context.</summary>
    IReadOnlyList<CombinedHash<int>> GetStationLevels();

    IReadOnlyList<CombinedHash<int>> GetStationCounts();
    IReadOnlyList<CombinedHash<int>> GetLeaderboardPlaces();
    IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances();
    IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits();

    int GetGemBalance();
    int GetBarbecueCurrencyBalance();
    int GetGameLevel();
    int GetStarLevel();
    int GetQuestsCompleted();
    bool IsShopUnlocked();
    bool IsGemPassActive();

    int GetCurrencyBalance(ItemType currency);
    int GetManagerCardBalance(ManagerCardType card);
    int GetVaultCardBalance(VaultCardType card);
    int GetBoosterBalance(BoosterType booster);

    int GetCurrencySpend(ItemType currency);
    int GetCurrencyDeficit(ItemType currency);
    int GetCurrencyMinDeficit(ItemType currency);
    int GetCurrencyMaxDeficit(ItemType currency);

    /// <summary>The experiments that the player is in, each with his variant.</summary>
    IEnumerable<(string Experiment, int Variant)> GetJoinedExperiments();

    // What has just happened. The game notes it right before it fires the trigger of the same name.
    CombinedHash<int> GetTriggeredStationUpgrade();
    CombinedHash<int> GetTriggeredStationRenovated();
    CombinedHash<int> GetTriggeredStationBuilt();
    CombinedHash<int> GetTriggeredDrillDeficit();
    CombinedHash<int> GetTriggeredStartBlockDigging();
    CombinedHash<int> GetTriggeredBlockDestroyed();
    ItemType GetTriggeredCurrencyFirstTimeReceived();
    ManagerCardType GetTriggeredManagerCardFirstTimeReceived();
    VaultCardType GetTriggeredVaultCardFirstTimeReceived();
    BoosterType GetTriggeredBoosterFirstTimeReceived();
}
