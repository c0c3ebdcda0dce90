namespace LiveOps;

/// <summary>Brings the player's progress, profile and nick to the backend.</summary>
public sealed class UserProfileService
{
    static readonly TimeSpan MinSaveDelay = TimeSpan.FromSeconds(10);

    readonly UserProfileApiService _api;
    readonly UserRepository _users;
    readonly CommonBalanceRepository _commonBalance;
    readonly LiveOpsSettings _settings;
    readonly LocalConfig _config;
    readonly UpdateRateLimiter<int, byte[]> _uploads, _eventProfiles;
    byte[]? _accepted;
    bool _areUploadsStopped;

    public UserProfileService(
        UserProfileApiService api, UserRepository users, CommonBalanceRepository commonBalance, LiveOpsSettings settings,
        LocalConfig config, IUserLoginHandler loginHandler, TimeProvider clock)
    {
        (_api, _users, _commonBalance, _settings, _config) = (api, users, commonBalance, settings, config);
        _uploads = new(clock, UploadAsync);
        _eventProfiles = new(clock, UploadEventProfileAsync);
        users.InitialUserProfileReceived += ApplyInitialProfile;

        void ApplyInitialProfile(byte[]? profile)
        {
            users.InitialUserProfileReceived -= ApplyInitialProfile;
            loginHandler.ApplyInitialProfile(profile);
        }
    }

    /// <summary>
    /// Another machine has played on from a game that this one has left, too. Nothing is sent until <see cref="LoginService"/> has taken the
    /// newest, or <see cref="KeepThisGame"/> was chosen.
    /// </summary>
    public bool IsOutdated => HasLaterGame && _users.SavedGame is { IsFromHere: false };

    /// <summary>The backend's saved game is later than that from which this machine's has grown.</summary>
    public bool HasLaterGame => _users.SavedGame?.Revision > Math.Max(_config.SavedRevision, _config.ReplacedRevision);

    /// <summary>From now on, this machine's game counts, and no longer the other's.</summary>
    public void KeepThisGame() => _config.ReplacedRevision = _users.SavedGame?.Revision ?? 0;

    /// <summary>Sends the saved game when its turn comes, the newest one only. True when the backend has this one.</summary>
    public async Task<bool> SaveUserProfileAsync(byte[] profile)
    {
        if (profile.Length == 0 || _areUploadsStopped || IsOutdated)
            return false;
        var delay = _commonBalance.Data?.MinUserProfileSaveDelay ?? MinSaveDelay;
        await _uploads.UpdateAsync(0, profile, delay > MinSaveDelay ? delay : MinSaveDelay);
        return _accepted == profile;
    }

    /// <summary>The same without waiting for a turn, for the player leaves.</summary>
    public async Task<bool> SaveUserProfileNowAsync(byte[] profile)
    {
        if (profile.Length == 0 || _areUploadsStopped || IsOutdated)
            return false;
        await _uploads.SendNowAsync(0, profile);
        return _accepted == profile;
    }

    /// <summary>What other players see; unchanged bytes are not sent again.</summary>
    public async Task<bool> SavePublicProfileAsync(byte[] profile)
    {
        if (profile.Length == 0)
            return false;
        if (_users.PublicProfileData?.SequenceEqual(profile) == true)
            return true;
        if (await _api.SavePublicProfileAsync(new() { Data = ProfileCompressor.Compress(profile) }) is not { HasErrors: false })
            return false;
        _users.PublicProfileData = profile;
        return true;
    }

    /// <summary>What the rivals of an event see. While one is on its way, only the newest waits; unchanged bytes are not sent again.</summary>
    public async Task<bool> SaveEventProfileAsync(byte[] profile)
    {
        await _eventProfiles.UpdateAsync(0, profile, TimeSpan.Zero);
        return _users.EventProfileData?.SequenceEqual(profile) == true;
    }

    /// <summary>A nick can be chosen once, and others may have it already.</summary>
    public async Task<ChangeNickResultDto> ChangeNickAsync(string nick)
    {
        var error = UserUtility.CheckNick(_commonBalance.Data ?? new(), nick, out var detail);
        if (error != ResponseError.None)
            return new() { Error = error, ErrorDetail = detail };
        if (_users.User is { } user && (user.IsNickSet || user.Nick == nick))
            return new() { Error = ResponseError.HasAlreadyChanged };
        if (await _api.ChangeNickAsync(nick) is not { } response)
            return new() { Error = ResponseError.NotAvailable };
        error = response.Errors?.FirstOrDefault() ?? ResponseError.None;
        return new() { IsSuccess = error == ResponseError.None, Error = error };
    }

    /// <summary>What the rivals of an event see of another player; null when there is none. The backend's own drivers have numbers below zero.</summary>
    public async Task<EventProfileDto?> GetEventProfileAsync(int usrId)
    {
        if (usrId == 0)
            return null;
        if (_users.TryGetEventProfileCache(usrId, out var profile))
            return profile;
        await _api.GetEventProfileAsync(usrId);
        return _users.TryGetEventProfileCache(usrId, out profile) ? profile : null;
    }

    /// <summary>Letters come in the new language from now on.</summary>
    public Task ReloadLocalizationAsync(string localization)
    {
        _settings.SetLocalization(localization);
        return _api.ReloadLocalizationAsync(_settings.Localization);
    }

    /// <summary>The saved game that waits for its turn is not sent, for it lacks what the player has just got.</summary>
    internal void ForgetWaitingProfile() => _uploads.Forget(0);

    /// <summary>While another saved game is taken over, the old one must not reach the backend under the new player's name.</summary>
    internal void StopUploads()
    {
        _areUploadsStopped = true;
        _uploads.Clear();
    }

    internal void ResumeUploads() => _areUploadsStopped = false;

    internal UserProfileDto Pack(byte[] profile) => new()
    {
        Data = ProfileCompressor.Compress(profile), Revision = _config.SavedRevision, Replaced = _config.ReplacedRevision,
    };

    async Task UploadAsync(int key, byte[] profile, CancellationToken cancellation)
    {
        if (await _api.SaveProfileAsync(Pack(profile), new(Cancellation: cancellation)) is not { HasErrors: false } response)
            return;
        _config.SavedRevision = response.SavedGame?.Revision ?? 0;
        _accepted = profile;
    }

    async Task UploadEventProfileAsync(int key, byte[] profile, CancellationToken cancellation)
    {
        if (profile.Length == 0 || _users.User is not { } user || _users.EventProfileData?.SequenceEqual(profile) == true)
            return;
        if (await _api.SaveEventProfileAsync(new() { UsrId = user.UsrId, Data = ProfileCompressor.Compress(profile) }) is { HasErrors: false })
            _users.EventProfileData = profile;
    }
}
