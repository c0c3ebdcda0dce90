using Engine;
using MessagePack;

namespace LiveOps;

/// <summary>Does what the backend asks of the whole game: a new balance, a saved game put in place, an update.</summary>
public sealed class ApplicationUpdateHandler
{
    static readonly Logger Log = Logger.For<ApplicationUpdateHandler>();

    readonly GameBalanceApiService _api;
    readonly ClientBalanceStorage _storage;
    readonly ServerAbTestRepository _serverAbTest;
    readonly IForceUpdateHandler _screens;
    readonly ForceUpdateService _forceUpdate;
    readonly IUserLoginHandler _loginHandler;
    (int Version, bool IsForced)? _newBalance;
    Task _updateScreen = Task.CompletedTask, _profileScreen = Task.CompletedTask;

    public ApplicationUpdateHandler(
        ApplicationUpdateEventHub hub, UserRepository users, GameBalanceApiService api, ClientBalanceStorage storage,
        ServerAbTestRepository serverAbTest, IForceUpdateHandler screens, ForceUpdateService forceUpdate, IUserLoginHandler loginHandler)
    {
        (_api, _storage, _serverAbTest, _screens) = (api, storage, serverAbTest, screens);
        (_forceUpdate, _loginHandler) = (forceUpdate, loginHandler);
        hub.BalanceUpdateReceived += (version, isForced) => _newBalance = (version, isForced || IsBalanceForced);
        hub.UpdateReceived += ShowUpdateRequired;
        users.ForcedUserProfileReceived += ShowForcedProfile;
    }

    /// <summary>The backend doesn't want the balance at hand to be played any longer.</summary>
    public bool IsBalanceForced => _newBalance is { IsForced: true };

    /// <summary>The length of a new balance that is in place and has to be loaded, or 0. Only a forced one is asked for without end.</summary>
    public async Task<int> ProcessUpdatesAsync(CallMode mode)
    {
        await _profileScreen.Quietly();
        return await UpdateBalanceAsync(mode with { RetriesForever = mode.RetriesForever && IsBalanceForced });
    }

    /// <summary>Every answer may ask again; one screen is enough.</summary>
    void ShowUpdateRequired(ApplicationUpdateType type)
    {
        if (_updateScreen.IsCompleted)
            (_updateScreen = _screens.ShowUpdateRequiredAsync(type, _forceUpdate)).Detach();
    }

    /// <summary>At once, or the next upload would write over it.</summary>
    void ShowForcedProfile(byte[] profile)
    {
        if (!_profileScreen.IsCompleted)
            return;
        if (_loginHandler.ValidateProfile(profile))
            _profileScreen = _screens.ShowProfileUpdateAsync(profile, _forceUpdate);
        else
        {
            Log.Error($"Failed to validate forced profile ({profile.Length} bytes)");
            _profileScreen = _screens.ShowUpdateRequiredAsync(ApplicationUpdateType.ForceProfile, _forceUpdate);
        }
        _profileScreen.Detach();
    }

    /// <summary>Without an answer the balance at hand goes on, and the next load asks again.</summary>
    async Task<int> UpdateBalanceAsync(CallMode mode)
    {
        if (_newBalance is not var (version, _))
            return 0;
        var abTest = _serverAbTest.ActiveTest;
        var reply = await _api.GetAsync(ClientBalanceRaw.NetworkVersion, version, abTest, mode);
        if (reply?.Data is not { Length: > 0 } data || reply.NetworkVersion != ClientBalanceRaw.NetworkVersion)
        {
            Log.Warning($"No game balance that this game can read was received for v{version} ({abTest})");
            return 0;
        }
        try
        {
            await Background.Run(() => _storage.SaveLocalCacheAsync(data, abTest));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or MessagePackSerializationException)
        {
            Log.Error(error, "Failed to save local cache");
            return 0;
        }
        _newBalance = null;
        return data.Length;
    }
}
