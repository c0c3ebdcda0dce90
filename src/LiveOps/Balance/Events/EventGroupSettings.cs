using MessagePack;

namespace LiveOps;

/// <summary>A group of events as the balance writes it.</summary>
[MessagePackObject]
public sealed record EventGroupSettings : IEventGroupSettings
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public int MaxEvents { get; init; }
}
