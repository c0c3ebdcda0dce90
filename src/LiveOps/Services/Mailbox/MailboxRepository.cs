using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>The player's letters, with the marks that this machine remembers.</summary>
public sealed class MailboxRepository(
    EventSettingsRepository eventSettings, BackendTimeRepository time, IClientStateStorage storage)
    : IBackendRepository
{
    static readonly Logger Log = Logger.For<MailboxRepository>();

    readonly StoredState<ClientMailboxState> _marks = new(storage.GetMailboxState, storage.SetMailboxState);
    List<MailboxItemDto>? _items;

    public event Action? Changed;

    /// <summary>Letters that were not there before, by reason id.</summary>
    public event Action<IReadOnlyList<string>>? RegularItemsReceived;

    /// <summary>False as long as the marks could not be read; nothing can be noted then.</summary>
    public bool HasMarks => _marks.Data is not null;

    public void Update(ResponseDto response)
    {
        if (response.ActiveMailboxItems is null && response.UpdatedMailboxItems is not { Count: > 0 })
            return;
        var known = GetItems().Select(item => item.ReasonId).ToHashSet();
        if (response.ActiveMailboxItems is { } active)
        {
            _items = active;
            UpdateMarks();
        }
        foreach (var item in response.UpdatedMailboxItems ?? [])
            Replace(item);

        Changed.RaiseSafely();
        var received = GetItems().Where(item => item.Type.IsRegular()).Select(item => item.ReasonId).Except(known).ToList();
        if (received.Count > 0)
            RegularItemsReceived.RaiseSafely(received);
    }

    public IReadOnlyList<RegularMailboxItemState> GetRegularItems() =>
        [
            .. GetItems().Where(item => item.Type.IsRegular())
                .Select(item => new RegularMailboxItemState(item, GetStatus(item), time.UtcNow - item.CreatedDateTime)),
        ];

    public IReadOnlyList<LeaderboardResult> GetLeaderboardResults() =>
        [.. GetItems().Where(item => item.Type.IsLeaderboard() && !IsClaimed(item)).Select(Read).OfType<LeaderboardResult>()];

    public MailboxItemDto? Get(string reasonId) => GetItems().FirstOrDefault(item => item.ReasonId == reasonId);

    /// <summary>Claimed on this machine or on another.</summary>
    public bool IsClaimed(MailboxItemDto item) => item.ClaimedDateTime is not null || _marks.Data?.ClaimedItems.Contains(item.ReasonId) == true;

    public void SetViewed(string reasonId) => Mark(_marks.Data?.ViewedItems, reasonId);

    /// <param name="pay">Its part of the saved game and the mark are written in one step.</param>
    /// <returns>False when the disk doesn't take them.</returns>
    public bool TrySetClaimed(string reasonId, Action pay) => storage.TrySave(() =>
    {
        Mark(_marks.Data?.ClaimedItems, reasonId);
        pay();
    });

    public void Delete(string reasonId)
    {
        // A gift that is thrown away can't be claimed any more.
        if (Get(reasonId) is { } item && !IsClaimed(item))
            Mark(_marks.Data?.ClaimedItems, reasonId);
        Mark(_marks.Data?.DeletedItems, reasonId);
        if (_items?.RemoveAll(item => item.ReasonId == reasonId) > 0)
            Changed.RaiseSafely();
    }

    /// <summary>What was claimed and deleted here, and the backend doesn't know.</summary>
    public (string[] Claimed, string[] Deleted) GetUnsent()
    {
        if (_marks.Data is not { } marks || _items is not { } items)
            return ([], []);
        return (
            [.. items.Where(item => item.ClaimedDateTime is null).Select(item => item.ReasonId).Intersect(marks.ClaimedItems)],
            [.. items.Select(item => item.ReasonId).Intersect(marks.DeletedItems)]);
    }

    bool IsDeleted(string reasonId) => _marks.Data?.DeletedItems.Contains(reasonId) == true;

    MailboxItemStatus GetStatus(MailboxItemDto item) =>
        IsClaimed(item) ? MailboxItemStatus.Claimed
        : _marks.Data?.ViewedItems.Contains(item.ReasonId) == true ? MailboxItemStatus.Viewed
        : MailboxItemStatus.New;

    IEnumerable<MailboxItemDto> GetItems() =>
        _items?.Where(item => item.ExpiredDateTime > time.UtcNow && !IsDeleted(item.ReasonId)) ?? [];

    /// <summary>
    /// Forgets what the player has read or thrown away once the letter is gone. What he has claimed is remembered for good, because the same letter
    /// comes again with another account, or after another machine's game was given up.
    /// </summary>
    void UpdateMarks()
    {
        if (!HasMarks && _marks.Load())
            foreach (var list in new[] { _marks.Data!.ViewedItems, _marks.Data.DeletedItems })
                list.RemoveAll(id => _items!.TrueForAll(item => item.ReasonId != id));
        // Such a letter was thrown away because another machine had the gift. That machine's game was given up, so the gift can be had again.
        _marks.Data?.DeletedItems.RemoveAll(id => _items!.Exists(item => item.ReasonId == id && !IsClaimed(item)));
    }

    void Replace(MailboxItemDto item)
    {
        if (_items is null)
            return;
        var index = _items.FindIndex(other => other.ReasonId == item.ReasonId);
        if (index >= 0)
            _items[index] = item;
        else
            _items.Insert(0, item);
    }

    void Mark(List<string>? marks, string reasonId)
    {
        if (marks?.Contains(reasonId) != false)
            return;
        marks.Add(reasonId);
        _marks.Save();
    }

    LeaderboardResult? Read(MailboxItemDto item)
    {
        try
        {
            var detail = JsonSerializer.Deserialize<LeaderboardResultDetail>(item.AdditionalInfo ?? "");
            if (detail is { Place: > 0 } && eventSettings.GetSettings(detail.SettingsId) is { } settings)
                return new(item, settings, detail.EvtId, detail.Place, detail.BalanceVersion);
        }
        catch (JsonException)
        {
            // Logged below, as any other result that can't be read.
        }
        Log.Error($"Failed to parse Leaderboard result: {item.AdditionalInfo}, ReasonId: {item.ReasonId}");
        return null;
    }
}
