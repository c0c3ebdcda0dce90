using MessagePack;

namespace LiveOps;

/// <summary>Opening the game.</summary>
public sealed class UserApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> OpenGameAsync(OpenGameDto model, CallMode mode = default) =>
        provider.CallAsync<OpenGameDto, ResponseDto>("IUserApiService/OpenGameAsync", model, mode);
}

/// <summary>What the client tells about itself when it opens the game.</summary>
[MessagePackObject]
public sealed class OpenGameDto
{
    /// <summary>In hexadecimal digits.</summary>
    public const int DeviceSecretLength = 64;

    [Key(0)] public Guid ExternalUserId { get; init; }
    [Key(1)] public bool IsNewUser { get; init; }
    [Key(2)] public string DeviceId { get; init; }
    [Key(3)] public AppPlatform Platform { get; init; }
    [Key(4)] public Version? BuildVersion { get; init; }
    [Key(5)] public Version? NetworkVersion { get; init; }
    [Key(6)] public int BalanceVersion { get; init; }
    [Key(7)] public string? Model { get; init; }
    [Key(8)] public string? OperatingSystem { get; init; }

    /// <summary>The wall clock of the player, marked as UTC so that nobody converts it.</summary>
    [Key(9)] public DateTime LocalTime { get; init; }

    [Key(10)] public string? ForcedServerAbTest { get; init; }
    [Key(11)] public bool IsInitial { get; init; }
    [Key(12)] public string? Localization { get; init; }
    [Key(13)] public byte[]? BalanceHash { get; init; }
    [Key(14)] public string? EventDebugId { get; init; }
    [Key(15)] public OpenGameFlags Flags { get; init; }

    /// <summary>Proves that the account is this machine's. It is never shown, logged or put into a saved game.</summary>
    [Key(16)] public string? DeviceSecret { get; init; }

    public bool HasFlag(OpenGameFlags flag) => (Flags & flag) == flag;
}

/// <summary>Wishes that go with opening the game.</summary>
[Flags]
public enum OpenGameFlags : ulong
{
    None, UpdateLastLogin,
}

/// <summary>The clock of the backend.</summary>
public sealed class TimeApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> GetTimeAsync() =>
        provider.CallAsync<Nil, ResponseDto>("ITimeApiService/GetTimeAsync", Nil.Default);
}
