using MessagePack;

namespace LiveOps;

/// <summary>An event for the first days of a player.</summary>
[Union(0, typeof(NewbieEventSettings))]
public interface INewbieEventSettings : IEventSettings
{
    int LoginDay { get; }
    TimeSpan Duration { get; }
}
