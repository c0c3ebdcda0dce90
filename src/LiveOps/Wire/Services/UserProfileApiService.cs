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

    public Task<ResponseDto?> AddStoreTransactionDetailAsync(ClientTransactionDetailDto transaction) =>
        provider.CallAsync<ClientTransactionDetailDto, ResponseDto>("IUserProfileApiService/AddStoreTransactionDetailAsync", transaction);

    public Task<ResponseDto?> ReloadLocalizationAsync(string localization) =>
        provider.CallAsync<string, ResponseDto>("IUserProfileApiService/ReloadLocalizationAsync", localization);

    public Task<ResponseDto?> CompleteForcedProfileAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IUserProfileApiService/CompleteForcedProfileAsync", Nil.Default);
}
