namespace LiveOps;

/// <summary>The kinds of letters.</summary>
public enum MailboxItemType : byte
{
    Default, Leaderboard, Reward, CommunityManager,
}
