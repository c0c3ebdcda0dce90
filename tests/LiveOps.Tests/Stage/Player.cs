using Engine;

namespace LiveOps.Tests;

/// <summary>The game as the client sees it: it keeps texts, and has a value for all that a rule may ask.</summary>
sealed class Player : IUserLoginHandler, IForceUpdateHandler, IClientStateStorage, IClientValueSource, IFeatureStateStorage, IFeatureSource, IFeatureAttributes
{
    readonly Dictionary<string, string> _states = [];

    public IKeyValueStore Store { get; } = new MemoryStore();
    public Guid UserId { get; init; } = Guid.NewGuid();
    public int Level { get; set; } = 3;
    public List<string> Playing { get; } = ["Core"];
    public IReadOnlyList<string> RemoteValues { get; set; } = [];

    /// <summary>Null for one that can't be loaded.</summary>
    public List<byte[]?> ForcedProfiles { get; } = [];

    public void ReplaceUserId(Guid userId) => throw new NotSupportedException();
    public bool ValidateProfile(byte[] profile) => profile.Length > 0;
    public void KeepGame() => throw new NotSupportedException();
    public void ReloadProfile(byte[] profile) => throw new NotSupportedException();
    public void ApplyInitialProfile(byte[]? profile) { }

    public Task ShowUpdateRequiredAsync(ApplicationUpdateType type, ForceUpdateService service) =>
        type == ApplicationUpdateType.ForceProfile ? ShowForcedProfile(null) : throw new NotSupportedException();

    public Task ShowProfileUpdateAsync(byte[] profile, ForceUpdateService service) => ShowForcedProfile(profile);

    /// <summary>The screen stays, as the game's does until it starts anew.</summary>
    Task ShowForcedProfile(byte[]? profile)
    {
        ForcedProfiles.Add(profile);
        return new TaskCompletionSource().Task;
    }

    public string GetOfferState() => _states.GetValueOrDefault("offers", "");
    public void SetOfferState(string state) => _states["offers"] = state;
    public string GetMailboxState() => _states.GetValueOrDefault("mail", "");
    public void SetMailboxState(string state) => _states["mail"] = state;
    public string GetEventState() => _states.GetValueOrDefault("events", "");
    public void SetEventState(string state) => _states["events"] = state;
    public string GetExperimentState() => _states.GetValueOrDefault("experiments", "");
    public void SetExperimentState(string state) => _states["experiments"] = state;

    public Task<IReadOnlyList<string>> LoadAsync() => Task.FromResult(RemoteValues);
    public object? Get(string name) => name == "level" ? Level : null;

    public IEnumerable<string> GetPlayingEventExternalIds() => Playing;
    public int? GetGameLevel() => Level;
    public int? GetStarLevel() => 2;
    public int? GetQuestsCompleted() => 9;
    public bool? IsShopUnlocked() => true;
    public bool? IsGemPassActive() => false;
    public IReadOnlyList<CombinedHash<int>> GetStationLevels() => [new("Core", 3, 7)];
    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => [new("Core", 4)];
    public IReadOnlyList<CombinedHash<int>> GetLeaderboardPlaces() => [new("race", 12)];
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => [new("Core", 40)];
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => [new("Core", 5)];
    public int? GetCurrencyBalance(ItemType currency) => currency switch { ItemType.Gem => 100, ItemType.BarbecueCurrency => 0, ItemType.Key => -1, _ => null };
    public int? GetManagerCardBalance(ManagerCardType card) => 1;
    public int? GetVaultCardBalance(VaultCardType card) => 1;
    public int? GetBoosterBalance(BoosterType booster) => 1;
    public int? GetCurrencySpend(ItemType currency) => 1;
    public (int Last, int Min, int Max)? GetCurrencyDeficit(ItemType currency) => currency switch { ItemType.Bourbon => (5, -1, 9), ItemType.Key => (-1, 0, 0), _ => null };
    public CombinedHash<int>? GetTriggered(TriggerType trigger) => trigger is TriggerType.StationUpgrade or TriggerType.DrillDeficit ? new("Core", 1, 1) : new("Core", 1);
    public int? GetFirstTimeReceived(TriggerType trigger) => 10;
}
