namespace Events;

/// <summary>Glass for the showcases of machines and for the road among the stars.</summary>
static class SeeThrough
{
    /// <param name="tint">The lower its alpha, the clearer the glass.</param>
    public static Material Glass(Color tint)
    {
        var glass = new Material("world_fade") { Transparent = true, DepthWrite = false, CastsShadow = false };
        glass.Set("_BaseColor", tint);
        return glass;
    }
}
