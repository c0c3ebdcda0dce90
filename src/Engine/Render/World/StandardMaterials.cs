namespace Engine;

/// <summary>Materials that need nothing but their shader.</summary>
public static class StandardMaterials
{
    /// <summary>Lit by sun and sky, in the colours of the mesh.</summary>
    public static readonly Material Solid = new("world_lit");

    /// <summary>Sprites, texts and particles in the world: their own colours, hidden by what stands before them.</summary>
    public static readonly Material Flat = new("ui_plain") { DepthWrite = false, Transparent = true };
}
