namespace Engine;

/// <summary>Fog that hides what is far away.</summary>
/// <param name="Start">Metres at which linear fog begins; at <paramref name="End"/> it hides everything.</param>
/// <param name="Density">Of exponential fog, for a metre.</param>
public sealed record Fog(FogMode Mode, Color Color, float Start = 60, float End = 80, float Density = .01f);

public enum FogMode { Linear, Exponential, ExponentialSquared }
