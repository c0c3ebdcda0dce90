namespace LiveOps;

/// <summary>Tells the letters that people write from the results that events send.</summary>
public static class MailboxItemTypeExtensions
{
    public static bool IsRegular(this MailboxItemType type) => type is MailboxItemType.Reward or MailboxItemType.CommunityManager;

    public static bool IsLeaderboard(this MailboxItemType type) => type is MailboxItemType.Leaderboard;
}
