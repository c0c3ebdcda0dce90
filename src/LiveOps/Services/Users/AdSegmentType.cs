namespace LiveOps;

/// <summary>Whether an ad pays less or more than usual in the player's country.</summary>
public enum AdSegmentType : byte { None, Low, High }
