namespace LiveOps;

/// <summary>With what the player pays in a test store, which charges nothing: at once, a minute late, or not at all.</summary>
public enum TestCard { Good, Slow, Empty }
