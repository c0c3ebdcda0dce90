namespace LiveOps;

/// <summary>The player's mailbox. Everything is noted on this machine first and told to the backend afterwards.</summary>
public sealed class MailboxService(MailboxApiService api, MailboxRepository repository, LiveOpsSettings settings)
{
    public event Action? Changed
    {
        add => repository.Changed += value;
        remove => repository.Changed -= value;
    }

    /// <summary>New letters, by reason id.</summary>
    public event Action<IReadOnlyList<string>>? RegularItemsReceived
    {
        add => repository.RegularItemsReceived += value;
        remove => repository.RegularItemsReceived -= value;
    }

    public IReadOnlyList<RegularMailboxItemState> GetRegularItems() => repository.GetRegularItems();

    public IReadOnlyList<LeaderboardResult> GetLeaderboardResults() => repository.GetLeaderboardResults();

    public void SetViewed(string reasonId) => repository.SetViewed(reasonId);

    /// <summary>None when the reward is the player's to take, now and only now.</summary>
    public ResponseError Claim(string reasonId)
    {
        if (repository.Get(reasonId) is not { } item) return ResponseError.NotFound;
        if (repository.IsClaimed(item)) return ResponseError.Duplicate;
        if (!repository.HasMarks) return ResponseError.NotAvailable;
        repository.SetClaimed(reasonId);
        _ = SendClaimAsync(item);
        return ResponseError.None;
    }

    public ResponseError Delete(string reasonId)
    {
        if (repository.Get(reasonId) == null) return ResponseError.NotFound;
        repository.Delete(reasonId);
        _ = api.SetDeletedAsync(reasonId);
        return ResponseError.None;
    }

    public ResponseError DeleteAllClaimed()
    {
        var claimed = GetRegularItems().Where(item => item.IsClaimed).ToList();
        if (claimed.Count == 0) return ResponseError.NotFound;
        foreach (var item in claimed) repository.Delete(item.ReasonId);
        _ = api.DeleteAllClaimedAsync(settings.Localization);
        return ResponseError.None;
    }

    /// <summary>Sends again what the backend missed when the game was last open.</summary>
    internal async Task SendUnsentAsync()
    {
        var (claimed, deleted) = repository.GetUnsent();
        if (claimed.Length > 0 || deleted.Length > 0) await api.UpdateAsync(claimed, deleted);
    }

    async Task SendClaimAsync(MailboxItemDto item)
    {
        var response = await api.SetClaimedAsync(item.ReasonId, settings.Localization);
        if (response is { HasErrors: false } || response?.HasError(ResponseError.Duplicate) == true)
            item.ClaimedDateTime = response.Timestamp;
    }
}
