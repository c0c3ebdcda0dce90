using MessagePack;

namespace LiveOps;

/// <summary>Events that share a limit of how many a player has at once.</summary>
[Union(0, typeof(EventGroupSettings))]
public interface IEventGroupSettings : IFilterContainerGroup
{
    int MaxEvents { get; }
}
