using MessagePack;

namespace LiveOps;

/// <summary>What the player does with his letters.</summary>
public sealed class MailboxApiService(RuntimeServiceProvider provider)
{
    /// <summary>At once and for good. An answer that gets lost would take the gift along, so this is for letters without one.</summary>
    public Task<ResponseDto?> ClaimAsync(string reasonId) => provider.CallAsync<string, ResponseDto>("IMailboxApiService/ClaimAsync", reasonId);

    /// <summary>The same for all results of events.</summary>
    public Task<ResponseDto?> ClaimAllLeaderboardAsync() =>
        provider.CallAsync<Nil, ResponseDto>("IMailboxApiService/ClaimAllLeaderboardAsync", Nil.Default);

    /// <summary>This machine asks for the gift. It says with <see cref="UpdateAsync"/> that it has paid.</summary>
    public Task<ResponseDto?> SetClaimedAsync(string reasonId, string localization) =>
        provider.CallAsync<Arguments<string, string>, ResponseDto>("IMailboxApiService/SetClaimedAsync", new(reasonId, localization));

    public Task<ResponseDto?> DeleteAllClaimedAsync(string localization) =>
        provider.CallAsync<string, ResponseDto>("IMailboxApiService/DeleteAllClaimedAsync", localization);

    public Task<ResponseDto?> UpdateAsync(string[] claimedIds, string[] deletedIds) =>
        provider.CallAsync<Arguments<string[], string[]>, ResponseDto>("IMailboxApiService/UpdateAsync", new(claimedIds, deletedIds));
}

/// <summary>A letter with its reward.</summary>
[MessagePackObject]
public sealed class MailboxItemDto
{
    [Key(0)] public string ReasonId { get; init; }
    [Key(1)] public MailboxItemType Type { get; init; }
    [Key(2)] public DateTime CreatedDateTime { get; set; }
    [Key(3)] public string? HeaderKey { get; init; }
    [Key(4)] public string? HeaderText { get; set; }
    [Key(5)] public string? BodyKey { get; init; }

    /// <summary>For a leaderboard result its JSON, for others who signs them.</summary>
    [Key(6)] public string? AdditionalInfo { get; set; }

    [Key(7)] public string? BodyText { get; set; }
    [Key(8)] public DateTime ExpiredDateTime { get; set; }
    [Key(9)] public DateTime? ClaimedDateTime { get; set; }
    [Key(10)] public MailboxItemIcon Icon { get; init; }
    [Key(11)] public IReward? Reward { get; init; }
}

/// <summary>The kinds of letters.</summary>
public enum MailboxItemType : byte
{
    Default, Leaderboard, Reward, CommunityManager,
}

/// <summary>Tells the letters that people write from the results that events send.</summary>
public static class MailboxItemTypeExtensions
{
    public static bool IsRegular(this MailboxItemType type) => type is MailboxItemType.Reward or MailboxItemType.CommunityManager;

    public static bool IsLeaderboard(this MailboxItemType type) => type is MailboxItemType.Leaderboard;
}

/// <summary>The picture on a letter.</summary>
public enum MailboxItemIcon : byte
{
    None, Maintenance, Official, Event, System, Letter, Update, Alert, Announcement, Gift, Gem, Trophy,
}

/// <summary>The letters that the player has seen, claimed and deleted on this device, by reason id.</summary>
[MessagePackObject]
public sealed class ClientMailboxState
{
    [Key(0)] public List<string> ViewedItems { get; set => field = value ?? []; } = [];
    [Key(1)] public List<string> ClaimedItems { get; set => field = value ?? []; } = [];
    [Key(2)] public List<string> DeletedItems { get; set => field = value ?? []; } = [];
}
