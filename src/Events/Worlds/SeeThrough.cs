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

    /// <summary>Adds two slanting streaks of light across an upright pane, around the middle of its lower edge.</summary>
    public static MeshBuilder Gleam(this MeshBuilder mesh, float width, float height, float z)
    {
        foreach (var (from, wide) in new[] { (.07f, .08f), (.19f, .025f) })
        {
            float left = width * (from - .5f), right = left + width * wide, lean = width * .16f;
            mesh.Quad(new(left, height * .06f, z), new(right, height * .06f, z), new(right + lean, height * .95f, z), new(left + lean, height * .95f, z), Finish.Neon(0xFFFFFF));
        }
        return mesh;
    }
}
