using MessagePack;

namespace LiveOps;

/// <summary>The rivals of all events.</summary>
[MessagePackObject]
public sealed record EventBotSettingsContainer
{
    [Key(0)] public IReadOnlyList<IEventBotSettings?>? Bots { get; init; }
}
