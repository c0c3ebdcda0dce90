namespace LiveOps;

/// <summary>Opening the game.</summary>
public sealed class UserApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> OpenGameAsync(OpenGameDto model, CallMode mode = default) =>
        provider.CallAsync<OpenGameDto, ResponseDto>("IUserApiService/OpenGameAsync", model, mode);
}
