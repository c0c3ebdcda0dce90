namespace LiveOps;

/// <summary>What the player does with his letters.</summary>
public sealed class MailboxApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> SetClaimedAsync(string reasonId, string localization) =>
        provider.CallAsync<Arguments<string, string>, ResponseDto>("IMailboxApiService/SetClaimedAsync", new(reasonId, localization));

    public Task<ResponseDto?> SetDeletedAsync(string reasonId) =>
        provider.CallAsync<string, ResponseDto>("IMailboxApiService/SetDeletedAsync", reasonId);

    public Task<ResponseDto?> DeleteAllClaimedAsync(string localization) =>
        provider.CallAsync<string, ResponseDto>("IMailboxApiService/DeleteAllClaimedAsync", localization);

    public Task<ResponseDto?> UpdateAsync(string[] claimedIds, string[] deletedIds) =>
        provider.CallAsync<Arguments<string[], string[]>, ResponseDto>("IMailboxApiService/UpdateAsync", new(claimedIds, deletedIds));
}
