using Engine;
using LiveOps;

namespace Backend.Tests;

/// <summary>The game as the client sees it: it keeps texts, and answers what a test sets.</summary>
public sealed class TestGame(string machine = "laptop") : IUserLoginHandler, IForceUpdateHandler, IClientStateStorage, IClientValueSource,
    IFeatureStateStorage, IFeatureSource, IFeatureAttributes
{
    public string Machine => machine;
    public IKeyValueStore Store { get; } = new MemoryStore();
    public Guid UserId { get; set; } = Guid.NewGuid();
    public byte[] Progress { get; set; } = "level 1"u8.ToArray();
    public byte[]? InitialProfile { get; private set; }
    public string Language { get; set; } = "en";
    public Version Version { get; init; } = new(1, 2, 3);
    public int Level { get; set; } = 5;
    public List<string> Playing { get; } = ["Core", "Piggy", "GemPass"];
    public string Features { get; set; } = "{}";
    public Dictionary<string, string> States { get; } = [];
    public bool IsStorageBroken { get; set; }

    /// <summary>Whatever the game writes is gone with the next start.</summary>
    public bool IsDiskFull { get; set; }

    /// <summary>Whatever the game writes at the moment reaches the disk in one step.</summary>
    public bool IsTogether { get; private set; }
    public List<ApplicationUpdateType> UpdateScreens { get; } = [];
    public List<LiveOpsDiagnosticEvent> Reports { get; } = [];
    public LiveOpsDiagnostics Diagnostics => field ??= Listen();

    public void ReplaceUserId(Guid userId) => UserId = userId;
    public bool ValidateProfile(byte[] profile) => profile.Length > 0;
    public void KeepGame() { }
    public void ReloadProfile(byte[] profile) => Progress = profile;
    public void ApplyInitialProfile(byte[]? profile) => InitialProfile = profile;

    public Task ShowUpdateRequiredAsync(ApplicationUpdateType type, ForceUpdateService service)
    {
        UpdateScreens.Add(type);
        return new TaskCompletionSource().Task;
    }

    public async Task ShowProfileUpdateAsync(byte[] profile, ForceUpdateService service)
    {
        await service.CompleteForcedProfileAsync();
        Progress = profile;
    }

    public string GetOfferState() => Read("offer");
    public void SetOfferState(string state) => States["offer"] = state;
    public string GetMailboxState() => Read("mail");
    public void SetMailboxState(string state) => States["mail"] = state;
    public string GetEventState() => Read("event");
    public void SetEventState(string state) => States["event"] = state;
    public bool TrySave(Action write)
    {
        IsTogether = true;
        write();
        IsTogether = false;
        return !IsDiskFull;
    }

    public string GetExperimentState() => States.GetValueOrDefault("experiments", "");
    public void SetExperimentState(string state) => States["experiments"] = state;

    public Task<IReadOnlyList<string>> LoadAsync() => Task.FromResult<IReadOnlyList<string>>([Features]);
    public object? Get(string name) => name == "level" ? Level : null;

    public IEnumerable<string> GetPlayingEventExternalIds() => Playing;
    public int? GetGameLevel() => Level;
    public bool? IsShopUnlocked() => true;
    public bool? IsGemPassActive() => false;
    public int? GetCurrencyBalance(ItemType currency) => currency == ItemType.Gem ? 100 : null;
    public (int Last, int Min, int Max)? GetCurrencyDeficit(ItemType currency) => currency == ItemType.Bourbon ? (30, 30, 200) : null;
    public IReadOnlyList<CombinedHash<int>> GetStationLevels() => [new("Core", 3, 7)];
    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => [new("Core", 4)];

    LiveOpsDiagnostics Listen()
    {
        var diagnostics = new LiveOpsDiagnostics(TimeProvider.System);
        diagnostics.Reported += Reports.Add;
        return diagnostics;
    }

    string Read(string state) => IsStorageBroken ? throw new IOException() : States.GetValueOrDefault(state, "");
}
