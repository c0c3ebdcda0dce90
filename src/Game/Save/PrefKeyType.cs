namespace Game;

/// <summary>What a key holds. A double is kept as text, because the store below knows only whole numbers, floats and texts.</summary>
public enum PrefKeyType { String, Int, Float, Double }
