namespace LiveOps;

/// <summary>The experiments of the player.</summary>
public sealed class UserExperimentApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> ApplyAsync(UserExperimentContainerDto data) =>
        provider.CallAsync<UserExperimentContainerDto, ResponseDto>("IUserExperimentApiService/ApplyAsync", data);
}
