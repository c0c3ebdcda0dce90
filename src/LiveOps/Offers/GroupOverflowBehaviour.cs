namespace LiveOps;

/// <summary>What happens when a group is full and one more wants in.</summary>
public enum GroupOverflowBehaviour : byte { SkipNew, EvictOld, EvictByPriority }
