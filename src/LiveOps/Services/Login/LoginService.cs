using System.Diagnostics.CodeAnalysis;
using Engine;

namespace LiveOps;

/// <summary>Links the player to a login, and takes over a saved game that the login leads to.</summary>
public sealed partial class LoginService(
    LoginApiService api, IEnumerable<IPlatformLoginProvider> providers, IUserLoginHandler loginHandler,
    UserLoader userLoader, UserRepository users, UserProfileService profiles, ForceUpdateService forceUpdate,
    UserAuthStorage auth, LocalConfig config, LiveOpsSettings settings, CommonBalanceRepository commonBalance, TimeProvider clock)
{
    static readonly Logger Log = Logger.For<LoginService>();

    static readonly LoginResultDto Failed = new();

    readonly SemaphoreSlim _locker = new(1, 1);
    LoginDataDto? _restoringLogin;

    /// <summary>The player's id at a login that is linked; null when it isn't.</summary>
    public string? GetSocialId(LoginType type) => users.UserIdentifiers.FirstOrDefault(item => item.Type == type)?.SocialId;

    /// <summary>The result may offer saved games to take over. Never throws.</summary>
    public Task<LoginResultDto> LoginAsync(LoginType type, byte[] profile) => RunAsync(() => SignInAsync(type, profile));

    /// <summary>True when the login no longer leads to the player.</summary>
    public async Task<bool> LogoutAsync(LoginType type)
    {
        if (GetSocialId(type) is not { } socialId)
            return true;
        _restoringLogin = null;
        if (providers.FirstOrDefault(item => item.LoginType == type) is { } provider)
            await provider.LogoutAsync();
        await api.LogoutAsync(new() { Type = type, SocialId = socialId });
        return GetSocialId(type) is null;
    }

    /// <summary>Goes on with one of the saved games that the last login offered.</summary>
    public async Task<bool> RestoreAsync(Guid externalId)
    {
        if (_restoringLogin is not { } login)
            return false;
        if (externalId != settings.UserId && !await IsLoadableAsync(externalId))
            return false;

        profiles.StopUploads();
        try
        {
            var response = await api.RestoreAsync(externalId, login, userLoader.GetOpenGameData(isInitial: false));
            if (response?.LoginResult?.RestoredUser is not { } restored)
                return false;
            var profile = ProfileCompressor.TryDecompress(restored.Profile?.Data, "Restored User Profile");
            if (restored.Profile is not null && !IsLoadable(profile))
            {
                // The token that came with the answer is the other account's: this game's progress must not go there.
                auth.ResetToken();
                return false;
            }

            settings.UserId = restored.ExternalId;
            _restoringLogin = null;

            if (profile is null)
            {
                loginHandler.ReplaceUserId(restored.ExternalId);
                return true;
            }
            // The game starts anew with the profile, so the backend has to hear of it before.
            await forceUpdate.CompleteForcedProfileAsync();
            Reload(profile, restored.Profile!.Revision);
            return true;
        }
        finally
        {
            profiles.ResumeUploads();
        }
    }

    /// <summary>The saved game that the backend has for the player. Null when there is none that can be loaded, or no answer.</summary>
    public async Task<(byte[] Profile, int Revision)?> ReadNewestAsync()
    {
        var newest = (await api.GetProfileAsync(settings.UserId))?.LoginResult?.RestoredUser?.Profile;
        var profile = ProfileCompressor.TryDecompress(newest?.Data, "Newest User Profile");
        return IsLoadable(profile) ? (profile, newest!.Revision) : null;
    }

    /// <summary>Goes on with what the player has played on another machine, in place of this one's game. False when that can't be had now.</summary>
    public async Task<bool> TakeNewestAsync()
    {
        if (await ReadNewestAsync() is not (var profile, var revision))
            return false;

        profiles.StopUploads();
        try
        {
            // This call makes the backend give letters and purchases again that only this machine's game has, so it has to come first.
            if (!await forceUpdate.CompleteForcedProfileAsync())
                return false;
            Reload(profile, revision);
            return true;
        }
        finally
        {
            profiles.ResumeUploads();
        }
    }

    /// <summary>
    /// This machine leaves the account, which keeps the game as it is. The game goes on here, too, as that of a new player. It has to start anew.
    /// </summary>
    public async Task<bool> LeaveAsync(byte[] profile)
    {
        userLoader.PlaysOn = false;
        var hasLeft = await TryLeaveAsync(profile);
        userLoader.PlaysOn = !hasLeft;
        return hasLeft;
    }

    async Task<bool> TryLeaveAsync(byte[] profile)
    {
        // If the backend's answer gets lost, this machine has left all the same, and is refused from then on.
        if (!await profiles.SaveUserProfileNowAsync(profile) && !userLoader.HasLeft)
            return false;
        profiles.StopUploads();
        if (await api.LeaveAsync() is not { HasErrors: false } && !userLoader.HasLeft)
        {
            profiles.ResumeUploads();
            return false;
        }
        auth.ResetToken();
        config.ForgetAccount();
        loginHandler.ReplaceUserId(settings.UserId = Guid.NewGuid());
        return true;
    }

    /// <summary>Puts the saved game in place. If the game ends in the middle, revision 0 makes the next start load the newest game again.</summary>
    void Reload(byte[] profile, int revision)
    {
        loginHandler.KeepGame();
        config.SavedRevision = 0;
        // Id and profile reach the disk together: if the game ended in between, it would send its old progress under the new id.
        loginHandler.ReplaceUserId(settings.UserId);
        loginHandler.ReloadProfile(profile);
        config.SavedRevision = revision;
    }

    async Task<LoginResultDto> RunAsync(Func<Task<LoginResultDto>> login)
    {
        await _locker.WaitAsync();
        try
        {
            return await login();
        }
        catch (Exception error)
        {
            Log.Error(error, "Exception during login");
            return Failed;
        }
        finally
        {
            _locker.Release();
        }
    }

    async Task<LoginResultDto> SignInAsync(LoginType type, byte[] profile)
    {
        if (GetSocialId(type) is not null)
            return new() { IsSuccess = true };
        if (FindProvider(type) is not { } provider)
            return Failed;

        var patience = commonBalance.Data?.SocialLoginTimeout is { Ticks: > 0 } limit ? limit : TimeSpan.FromMinutes(1);
        using var timeout = new CancellationTokenSource(patience, clock);
        if (await provider.LoginAsync(timeout.Token) is not { } login)
            return Failed;
        var result = await LinkAsync(login, profile);
        if (result is { IsSuccess: false, HasRestore: false })
            await provider.LogoutAsync();
        return result;
    }

    async Task<LoginResultDto> LinkAsync(LoginDataDto login, byte[]? profile)
    {
        _restoringLogin = null;
        var response = await api.LoginAsync(login, profile is null ? null : profiles.Pack(profile));
        if (response?.LoginResult is not { } result)
            return Failed;

        if (result.HasRestore)
            _restoringLogin = login;
        foreach (var user in result.RestorableUsers ?? [])
            user.PublicProfile = ProfileCompressor.TryDecompress(user.PublicProfile, "Restorable User PublicProfile", ProfileCompressor.MaxPublicLength);
        return result;
    }

    async Task<bool> IsLoadableAsync(Guid externalId)
    {
        var response = await api.GetProfileAsync(externalId);
        var data = response?.LoginResult?.RestoredUser?.Profile?.Data;
        return IsLoadable(ProfileCompressor.TryDecompress(data, "Validate Restorable User Profile"));
    }

    bool IsLoadable([NotNullWhen(true)] byte[]? profile) => profile is not null && loginHandler.ValidateProfile(profile);

    IPlatformLoginProvider? FindProvider(LoginType type)
    {
        var provider = providers.FirstOrDefault(item => item.LoginType == type);
        if (provider is null)
            Log.Error($"Not found provider for type: {type}");
        return provider;
    }
}
