using MessagePack;

namespace LiveOps;

/// <summary>What the player is and owns.</summary>
public sealed class UserProfileApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> SaveProfileAsync(UserProfileDto profile, CallMode mode = default) =>
        provider.CallAsync<UserProfileDto, ResponseDto>("IUserProfileApiService/SaveProfileAsync", profile, mode);

    public Task<ResponseDto?> SavePublicProfileAsync(PublicProfileDto profile) =>
        provider.CallAsync<PublicProfileDto, ResponseDto>("IUserProfileApiService/SavePublicProfileAsync", profile);

    public Task<ResponseDto?> SaveEventProfileAsync(EventProfileDto profile) =>
        provider.CallAsync<EventProfileDto, ResponseDto>("IUserProfileApiService/SaveEventProfileAsync", profile);

    public Task<ResponseDto?> GetEventProfileAsync(int usrId) =>
        provider.CallAsync<int, ResponseDto>("IUserProfileApiService/GetEventProfileAsync", usrId);

    public Task<ResponseDto?> ChangeNickAsync(string nick) =>
        provider.CallAsync<string, ResponseDto>("IUserProfileApiService/ChangeNickAsync", nick);

    public Task<ResponseDto?> AddStoreTransactionAsync(string transactionId, float baseCost) =>
        provider.CallAsync<Arguments<string, float>, ResponseDto>("IUserProfileApiService/AddStoreTransactionAsync", new(transactionId, baseCost));

    public Task<ResponseDto?> AddStoreTransactionDetailAsync(ClientTransactionDetailDto transaction) =>
        provider.CallAsync<ClientTransactionDetailDto, ResponseDto>("IUserProfileApiService/AddStoreTransactionDetailAsync", transaction);

    public Task<ResponseDto?> ReloadLocalizationAsync(string localization) =>
        provider.CallAsync<string, ResponseDto>("IUserProfileApiService/ReloadLocalizationAsync", localization);

    public Task<ResponseDto?> CompleteForcedProfileAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IUserProfileApiService/CompleteForcedProfileAsync", Nil.Default);
}

/// <summary>The player as the backend knows him.</summary>
[MessagePackObject]
public sealed class UserDto
{
    [Key(0)] public string Nick { get; init; }
    [Key(1)] public bool HasDebugMenu { get; init; }

    /// <summary>A nick can be chosen once.</summary>
    [Key(2)] public bool IsNickSet { get; set; }

    [Key(3)] public int UsrId { get; init; }
    [Key(4)] public int LoginDay { get; init; }
    [Key(5)] public bool IsNewbieEventsCompleted { get; set; }
}

/// <summary>How a change of nick ended.</summary>
[MessagePackObject]
public sealed class ChangeNickResultDto
{
    [Key(0)] public bool IsSuccess { get; init; }
    [Key(1)] public ResponseError Error { get; init; }

    /// <summary>The allowed length as "3-16" when the length was wrong.</summary>
    [Key(2)] public string? ErrorDetail { get; init; }
}

/// <summary>A saved game, compressed.</summary>
[MessagePackObject]
public sealed class UserProfileDto
{
    [Key(0)] public byte[]? Data { get; init; }

    /// <summary>On its way to the backend: the one that the game was played on from. On its way back: its own.</summary>
    [Key(1)] public int Revision { get; init; }

    /// <summary>The newer one of another machine that the player has seen, and doesn't want.</summary>
    [Key(2)] public int Replaced { get; init; }
}

/// <summary>What the backend has of the player's saved game.</summary>
/// <param name="Revision">One higher with each that it accepts.</param>
/// <param name="IsFromHere">The machine that hears this has sent it.</param>
[MessagePackObject]
public sealed record SavedGameDto([property: Key(0)] int Revision, [property: Key(1)] DateTime Saved, [property: Key(2)] bool IsFromHere);

/// <summary>What other players see of a player, compressed.</summary>
[MessagePackObject]
public sealed class PublicProfileDto
{
    [Key(0)] public byte[]? Data { get; init; }
}

/// <summary>What the rivals of an event see of a player, compressed.</summary>
[MessagePackObject]
public sealed class EventProfileDto
{
    [Key(0)] public int UsrId { get; init; }
    [Key(1)] public byte[]? Data { get; init; }
}
