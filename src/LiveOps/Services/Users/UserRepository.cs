using System.Diagnostics.CodeAnalysis;

namespace LiveOps;

/// <summary>What the backend says about the player, and what he has seen of others.</summary>
public sealed class UserRepository(EventSettingsRepository eventSettings, BackendTimeRepository time)
    : IBackendRepository
{
    readonly Dictionary<int, CacheItem<EventProfileDto>> _eventProfiles = [];

    public event Action? Changed;
    public event Action? NickChanged;
    public event Action<byte[]?>? InitialUserProfileReceived;

    /// <summary>The backend puts a saved game in place of the player's. Empty when it could not be read.</summary>
    public event Action<byte[]>? ForcedUserProfileReceived;

    public UserDto? User { get; private set; }
    public byte[]? PublicProfileData { get; internal set; }
    public byte[]? EventProfileData { get; internal set; }

    /// <summary>Null until something has been saved.</summary>
    public SavedGameDto? SavedGame { get; private set; }

    /// <summary>The logins that lead to this player.</summary>
    public IReadOnlyList<UserIdentifierDto> UserIdentifiers { get; private set; } = [];

    public void Update(ResponseDto response)
    {
        var isNickChanged = response.User is { } user && user.UsrId == User?.UsrId && user.Nick != User.Nick;
        var isOwnEventProfile = response.EventProfile?.UsrId == (response.User ?? User)?.UsrId;
        User = response.User ?? User;
        UserIdentifiers = response.UserIdentifiers ?? UserIdentifiers;
        SavedGame = response.SavedGame ?? SavedGame;
        if (response.PublicProfile is { } profile)
            PublicProfileData = Unpack(profile.Data, "Local PublicProfile");
        if (response.EventProfile is { } eventProfile)
            Update(eventProfile, isOwnEventProfile);
        if (response.InitialUserProfile is { } initial)
            InitialUserProfileReceived.RaiseSafely(Unpack(initial.Data, "Local InitialUserProfile"));
        if (response.ForcedUserProfile is { } forced)
            ForcedUserProfileReceived.RaiseSafely(Unpack(forced.Data, "Forced UserProfile") ?? []);

        var isChanged = response.User is not null || response.PublicProfile is not null || response.UserIdentifiers is not null || response.SavedGame is not null
            || response.InitialUserProfile is not null || (response.EventProfile is not null && isOwnEventProfile);
        if (isChanged)
            Changed.RaiseSafely();
        if (isNickChanged)
            NickChanged.RaiseSafely();
    }

    public bool TryGetEventProfileCache(int usrId, [NotNullWhen(true)] out EventProfileDto? profile)
    {
        profile = null;
        if (_eventProfiles.TryGetValue(usrId, out var item) && item.Expiration > time.UtcNow)
            profile = item.Data;
        else if (usrId == User?.UsrId)
            profile = new() { UsrId = usrId, Data = EventProfileData };
        return profile is not null;
    }

    public void SetNewbieEventsCompleted()
    {
        if (User is not { IsNewbieEventsCompleted: false } user)
            return;
        user.IsNewbieEventsCompleted = true;
        Changed.RaiseSafely();
    }

    void Update(EventProfileDto profile, bool isOwn)
    {
        var data = Unpack(profile.Data, isOwn ? "Local EventProfile" : "Other EventProfile");
        if (isOwn)
            EventProfileData = data;
        else
            _eventProfiles[profile.UsrId] = CacheItem<EventProfileDto>.For(
                    new() { UsrId = profile.UsrId, Data = data }, time.UtcNow, eventSettings.Common?.EventProfileCacheExpiration);
    }

    byte[]? Unpack(byte[]? data, string context) => ProfileCompressor.TryDecompress(data, context);
}
