using MessagePack;

namespace LiveOps;

/// <summary>How the rivals of an event play.</summary>
[Union(0, typeof(EventBotSettings))]
public interface IEventBotSettings
{
    int IdHash { get; }
}
