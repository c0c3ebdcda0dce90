namespace Art;

partial class Hat
{
    /// <summary>For those who want to be seen coming.</summary>
    public static void TopHat(Sculptor on, PersonLook look)
    {
        Brim(on, look.HatColor, .7f, .06f);
        on.Mesh.Loft([Oval(on, .32f, .53f, .5f), Oval(on, .47f, .5f, .47f)], [look.HatBand ?? look.Accent], Caps.None);
        on.Mesh.Loft([Oval(on, .47f, .49f, .46f), Oval(on, .7f, .5f, .47f), Oval(on, .88f, .55f, .52f), Oval(on, .9f, .52f, .49f)], [look.HatColor], Caps.Top);
    }
}
