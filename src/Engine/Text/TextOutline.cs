namespace Engine;

/// <summary>The dark edge that sets light letters off from any ground, heavier below. Measures are shares of the font size.</summary>
public sealed record TextOutline(Color Color, float Width = .115f, float Drop = .09f);
