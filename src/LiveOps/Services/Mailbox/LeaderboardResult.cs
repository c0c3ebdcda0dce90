namespace LiveOps;

/// <summary>The place that the player reached in an event that is over.</summary>
public sealed record LeaderboardResult(MailboxItemDto Item, IEventSettings Settings, int EvtId, int Place)
{
    public string ReasonId => Item.ReasonId;
}
