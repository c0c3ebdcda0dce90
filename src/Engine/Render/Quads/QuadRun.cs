namespace Engine;

/// <summary>Pictures of a batch that are drawn in one call.</summary>
public readonly record struct QuadRun(int First, int Count, Texture? Texture, Material? Material, QuadClip Clip);
