using MessagePack;

namespace LiveOps;

/// <summary>The events that the player may take part in.</summary>
[MessagePackObject]
public sealed class EventContainerDto
{
    [Key(0)] public IReadOnlyList<EventStateDto>? ActiveEvents { get; init; }
}
