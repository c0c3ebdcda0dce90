using MessagePack;

namespace LiveOps;

/// <summary>The names under which rule writers know the filter types.</summary>
[MessagePackObject]
public sealed record FilterSettings
{
    [Key(0)] public IReadOnlyDictionary<string, FilterType>? FilterMap { get; init; }
    [Key(1)] public IReadOnlyDictionary<string, FilterType>? RepeatTriggerMap { get; init; }
}
