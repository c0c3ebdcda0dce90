using Engine;

namespace LiveOps;

/// <summary>The ways out of what the backend asks of the whole game.</summary>
public sealed class ForceUpdateService(
    UserProfileApiService api, AppVersionDetailRepository version, DeviceInfo device)
{
    static readonly Logger Log = Logger.For<ForceUpdateService>();

    /// <summary>Where to get a newer game; null when the balance names no place.</summary>
    public string? UpdateUrl => version.GetPlatform(device.Platform)?.UpdateUrl is { Length: > 0 } url ? url : null;

    /// <summary>Tells the backend that its saved game is in place.</summary>
    public async Task<bool> CompleteForcedProfileAsync()
    {
        var response = await api.CompleteForcedProfileAsync();
        if (response is { HasErrors: false })
            return true;
        Log.Error($"Failed to complete forced profile. Errors: {(response?.Errors?.Count ?? -1)}");
        return false;
    }
}
