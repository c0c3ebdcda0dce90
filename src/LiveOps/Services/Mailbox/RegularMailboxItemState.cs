namespace LiveOps;

/// <summary>A letter and what the player has done with it.</summary>
public sealed record RegularMailboxItemState(MailboxItemDto Item, MailboxItemStatus Status, TimeSpan TimeSinceReceived)
{
    public string ReasonId => Item.ReasonId;
    public bool IsClaimed => Status == MailboxItemStatus.Claimed;
    public bool CanClaim => !IsClaimed;
}
