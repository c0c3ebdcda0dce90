namespace Art;

partial class Hat
{
    /// <summary>A cap without a crown: from above, where the player is, it leaves the hair to be seen, and so a head.</summary>
    public static void SunVisor(Sculptor on, PersonLook look)
    {
        var color = look.HatColor;
        on.Mesh.Loft([Band(on, .2f, 1.08f), Band(on, .21f, 1.17f), Band(on, .32f, 1.19f), Band(on, .33f, 1.08f)], [color], Caps.None, smoothing: 50);
        Visor(on, color.Shade(1.08f));
    }
}
