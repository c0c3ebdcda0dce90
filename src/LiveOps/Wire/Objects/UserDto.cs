using MessagePack;

namespace LiveOps;

/// <summary>The player as the backend knows him.</summary>
[MessagePackObject]
public sealed class UserDto
{
    [Key(0)] public string Nick { get; init; }
    [Key(1)] public bool HasDebugMenu { get; init; }

    /// <summary>A nick can be chosen once.</summary>
    [Key(2)] public bool IsNickSet { get; set; }

    [Key(3)] public int UsrId { get; init; }
    [Key(4)] public int LoginDay { get; init; }
    [Key(5)] public bool IsNewbieEventsCompleted { get; set; }
}
