namespace Game;

/// <summary>Open ground, measured as a <see cref="Sight"/> is.</summary>
public sealed record Clearing(float East, float Z, float Radius);
