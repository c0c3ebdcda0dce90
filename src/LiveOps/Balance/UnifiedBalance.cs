using MessagePack;

namespace LiveOps;

/// <summary>The events and their rivals, which come together.</summary>
[MessagePackObject]
public sealed record UnifiedBalance
{
    [Key(1)] public EventSettingsContainer? Event { get; init; }
    [Key(2)] public EventBotSettingsContainer? EventBot { get; init; }
}
