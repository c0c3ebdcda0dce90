using MessagePack;

namespace LiveOps;

/// <summary>A segment and the number from which on a player is in it.</summary>
[MessagePackObject]
public readonly record struct SegmentThreshold<T>([property: Key(0)] T Segment, [property: Key(1)] float Threshold);
