using MessagePack;

namespace LiveOps;

/// <summary>Which events the player had when the game was left, and which kinds have to wait. The backend knows the rest.</summary>
[MessagePackObject]
public sealed class SavedEventStates
{
    [Key(0)] public List<int> EvtIds { get; set => field = value ?? []; } = [];

    /// <summary>Until when no other event of a kind comes.</summary>
    [Key(1)] public Dictionary<string, DateTime> Cooldowns { get; set => field = value ?? []; } = [];
}
