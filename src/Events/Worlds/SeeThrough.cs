namespace Events;

/// <summary>What one sees through, in the showcases of machines and below the road.</summary>
static class SeeThrough
{
    /// <param name="tint">The less it covers, the clearer.</param>
    public static Material Glass(Color tint)
    {
        var glass = new Material("world_fade") { Transparent = true, DepthWrite = false, CastsShadow = false };
        glass.Set("_BaseColor", tint);
        return glass;
    }
}
