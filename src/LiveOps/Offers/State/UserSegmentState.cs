using MessagePack;

namespace LiveOps;

/// <summary>A segment of the player, the one before it, and when it changed.</summary>
[MessagePackObject]
public sealed record UserSegmentState
{
    const int NoSegment = -1;

    [Key(0)] public int Segment { get; init; }
    [Key(1)] public int PreviousSegment { get; init; }
    [Key(2)] public DateTime UpdatedDateTime { get; init; }

    /// <summary>Above 0 for a rise, below for a fall, 0 for the first segment of all.</summary>
    [IgnoreMember] public int Delta => PreviousSegment == NoSegment ? 0 : Segment - PreviousSegment;

    public static UserSegmentState After(UserSegmentState? previous, int segment, DateTime now) =>
        new() { Segment = segment, PreviousSegment = previous?.Segment ?? NoSegment, UpdatedDateTime = now };
}
