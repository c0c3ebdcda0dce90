namespace LiveOps;

/// <summary>The player's mailbox. Rewards need the backend's leave; all else is noted here first and told afterwards.</summary>
public sealed class MailboxService(MailboxApiService api, MailboxRepository repository, UserProfileService profiles, LiveOpsSettings settings)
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

    /// <summary>
    /// The backend gives a reward to one machine only, so it is asked first. After a failure the letter can be claimed again.
    /// </summary>
    /// <param name="pay">Gives the player the reward and saves his game, and with it the mark that the letter is claimed.</param>
    /// <param name="token">Ends the wait where nobody is left who could pay.</param>
    public async Task<ResponseError> ClaimAsync(string reasonId, Action pay, CancellationToken token = default)
    {
        if (repository.Get(reasonId) is not { } item)
            return ResponseError.NotFound;
        if (repository.IsClaimed(item))
            return ResponseError.Duplicate;
        var hasGift = item.Reward is not null || item.Type.IsLeaderboard();
        if (!repository.HasMarks || await (hasGift ? api.SetClaimedAsync(reasonId, settings.Localization) : api.ClaimAsync(reasonId)) is not { } response)
            return ResponseError.NotAvailable;
        if (response.Errors is [var error, ..])
            return error;

        if (token.IsCancellationRequested)
            return ResponseError.NotAvailable;

        // A second tap may have been quicker.
        if (repository.IsClaimed(item))
            return ResponseError.Duplicate;
        string[] deleted = item.Type.IsLeaderboard() ? [reasonId] : [];
        // What isn't on the disk is lost with the next start. The backend holds it for this machine until it hears that all is well.
        if (repository.TrySetClaimed(reasonId, () =>
        {
            foreach (var id in deleted)
                repository.Delete(id);
            pay();
        }) && hasGift)
        {
            // The backend takes the next saved game that it gets for one that has the gift.
            profiles.ForgetWaitingProfile();
            _ = api.UpdateAsync([reasonId], deleted);
        }
        return ResponseError.None;
    }

    /// <summary>For developers: no result waits any longer, and none is paid.</summary>
    public async Task<bool> ClaimAllLeaderboardAsync() => await api.ClaimAllLeaderboardAsync() is { HasErrors: false };

    public ResponseError DeleteAllClaimed()
    {
        var claimed = GetRegularItems().Where(item => item.IsClaimed).ToList();
        if (claimed.Count == 0)
            return ResponseError.NotFound;
        foreach (var item in claimed)
            repository.Delete(item.ReasonId);
        _ = api.DeleteAllClaimedAsync(settings.Localization);
        return ResponseError.None;
    }

    /// <summary>Sends again what the backend missed when the game was last open.</summary>
    internal async Task SendUnsentAsync()
    {
        var (claimed, deleted) = repository.GetUnsent();
        if (claimed.Length > 0 || deleted.Length > 0)
            await api.UpdateAsync(claimed, deleted);
    }
}
