namespace LiveOps;

/// <summary>Linking the player to a login, and taking over a saved game.</summary>
public sealed class LoginApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> LoginAsync(LoginDataDto loginData, UserProfileDto? profile) =>
        provider.CallAsync<Arguments<LoginDataDto, UserProfileDto?>, ResponseDto>("ILoginApiService/LoginAsync", new(loginData, profile));

    public Task<ResponseDto?> LogoutAsync(LoginDataDto loginData) =>
        provider.CallAsync<LoginDataDto, ResponseDto>("ILoginApiService/LogoutAsync", loginData);

    public Task<ResponseDto?> RestoreAsync(Guid selectedExternalId, LoginDataDto loginData, OpenGameDto openGame) =>
        provider.CallAsync<Arguments<Guid, LoginDataDto, OpenGameDto>, ResponseDto>(
            "ILoginApiService/RestoreAsync", new(selectedExternalId, loginData, openGame));

    public Task<ResponseDto?> GetProfileAsync(Guid externalId) =>
        provider.CallAsync<Guid, ResponseDto>("ILoginApiService/GetProfileAsync", externalId);

    public Task<string?> CreateLinkCodeAsync(UserProfileDto profile) =>
        provider.CallAsync<UserProfileDto, string>("ILoginApiService/CreateLinkCodeAsync", profile);
}
