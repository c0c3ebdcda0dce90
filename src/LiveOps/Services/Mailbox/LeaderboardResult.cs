namespace LiveOps;

/// <summary>The place that the player reached in an event that is over.</summary>
/// <param name="BalanceVersion">Of the numbers that he has played by; null when he joined before anybody noted it.</param>
public sealed record LeaderboardResult(MailboxItemDto Item, IEventSettings Settings, int EvtId, int Place, string? BalanceVersion)
{
    public string ReasonId => Item.ReasonId;
}
