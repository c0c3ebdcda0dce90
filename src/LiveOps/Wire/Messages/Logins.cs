using MessagePack;

namespace LiveOps;

/// <summary>Linking the player to a login, and taking over a saved game.</summary>
public sealed class LoginApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> LoginAsync(LoginDataDto loginData, UserProfileDto? profile) =>
        provider.CallAsync<Arguments<LoginDataDto, UserProfileDto?>, ResponseDto>("ILoginApiService/LoginAsync", new(loginData, profile));

    public Task<ResponseDto?> LogoutAsync(LoginDataDto loginData) =>
        provider.CallAsync<LoginDataDto, ResponseDto>("ILoginApiService/LogoutAsync", loginData);

    public Task<ResponseDto?> LeaveAsync() => provider.CallAsync<Nil, ResponseDto>("ILoginApiService/LeaveAsync", Nil.Default);

    public Task<ResponseDto?> RestoreAsync(Guid selectedExternalId, LoginDataDto loginData, OpenGameDto openGame) =>
        provider.CallAsync<Arguments<Guid, LoginDataDto, OpenGameDto>, ResponseDto>(
            "ILoginApiService/RestoreAsync", new(selectedExternalId, loginData, openGame));

    public Task<ResponseDto?> GetProfileAsync(Guid externalId) =>
        provider.CallAsync<Guid, ResponseDto>("ILoginApiService/GetProfileAsync", externalId);

    public Task<string?> CreateLinkCodeAsync(UserProfileDto profile) =>
        provider.CallAsync<UserProfileDto, string>("ILoginApiService/CreateLinkCodeAsync", profile);

    public Task<string?> CreateLastingCodeAsync() => provider.CallAsync<Nil, string>("ILoginApiService/CreateLastingCodeAsync", Nil.Default);

    public Task<ResponseDto?> ConfirmLastingCodeAsync(string code) =>
        provider.CallAsync<string, ResponseDto>("ILoginApiService/ConfirmLastingCodeAsync", code);
}

/// <summary>An identity of the player outside the game, with at most one proof.</summary>
[MessagePackObject]
public sealed class LoginDataDto
{
    [Key(0)] public LoginType Type { get; init; }
    [Key(1)] public string SocialId { get; init; }
    [Key(2)] public CodeCredentialDto? CodeCredential { get; init; }
    [Key(3)] public SignedCredentialDto? SignedCredential { get; init; }
    [Key(4)] public TokenCredentialDto? TokenCredential { get; init; }
}

/// <summary>How a player proves who he is. The numbers are the letters that stand for it in the accounts table.</summary>
public enum LoginType
{
    /// <summary>The name of the machine; enough for a game that asks nobody else.</summary>
    Device = 'E',
    Token = 'A',
    Signed = 'G',
    Social = 'F',
    Code = 'P',
}

/// <summary>A code from another machine, which stands for the player who got it there.</summary>
[MessagePackObject]
public sealed class CodeCredentialDto
{
    [Key(0)] public string ServerAuthCode { get; init; }
}

/// <summary>An identity signed by the sign-in service.</summary>
[MessagePackObject]
public sealed class SignedCredentialDto
{
    [Key(0)] public string PublicKeyUrl { get; init; }
    [Key(1)] public byte[] Signature { get; init; }
    [Key(2)] public byte[] Salt { get; init; }
    [Key(3)] public long Timestamp { get; init; }
}

/// <summary>An identity token of the sign-in service.</summary>
[MessagePackObject]
public sealed class TokenCredentialDto
{
    [Key(0)] public string IdentityToken { get; init; }
}

/// <summary>How a login ended, and which saved games it found.</summary>
[MessagePackObject]
public sealed class LoginResultDto
{
    [Key(0)] public bool IsSuccess { get; init; }
    [Key(1)] public IReadOnlyList<RestorableUserDto>? RestorableUsers { get; init; }
    [Key(2)] public RestoredUserDto? RestoredUser { get; init; }

    [IgnoreMember] public bool HasRestore => RestorableUsers is { Count: > 0 };
}

/// <summary>An account that the player may take over.</summary>
[MessagePackObject]
public sealed class RestorableUserDto
{
    [Key(0)] public Guid ExternalId { get; init; }
    [Key(1)] public string? Nick { get; init; }
    [Key(2)] public byte[]? PublicProfile { get; set; }

    /// <summary>What a screen attaches for itself; never sent.</summary>
    [IgnoreMember] public object? CustomData { get; set; }
}

/// <summary>The account that was taken over.</summary>
[MessagePackObject]
public sealed class RestoredUserDto
{
    [Key(0)] public Guid ExternalId { get; init; }
    [Key(1)] public UserProfileDto? Profile { get; set; }
}

/// <summary>A login linked to the player.</summary>
[MessagePackObject]
public sealed class UserIdentifierDto
{
    [Key(0)] public LoginType Type { get; init; }
    [Key(1)] public string SocialId { get; init; }
}
