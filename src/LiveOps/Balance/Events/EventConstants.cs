namespace LiveOps;

/// <summary>Numbers and names that hold for every event.</summary>
public static class EventConstants
{
    /// <summary>Contexts of the game that are no events.</summary>
    public static readonly IReadOnlyList<string> SystemExternalIds = ["Core", "Piggy", "GemPass"];

    /// <summary>Events whose offers come without the player having joined.</summary>
    public static readonly IReadOnlyList<string> OfferWithoutJoinExternalIds = ["BBQ Season", "Duderod Ezed"];

    public static readonly TimeSpan MinBotUpdateCooldown = TimeSpan.FromMinutes(5);

    /// <summary>Newbie events start on this grid.</summary>
    public static readonly TimeSpan NewbieScheduleInterval = TimeSpan.FromMinutes(15);
}
