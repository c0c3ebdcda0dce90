/*
 * A thick shell with a level edge, a cuff and a ball on top.
 */
namespace Art;

partial class Hat
{
    /// <summary>Knitted, with a bobble.</summary>
    public static void Beanie(Sculptor on, PersonLook look)
    {
        on.Shell(look.HatColor, _ => .2f, .15f, (.03f, 18), smoothing: 60);
        // The cuff runs from .17 to .37 and so covers the shell's edge at .2.
        on.Mesh.Loft([Band(on, .17f, 1.1f), Band(on, .2f, 1.2f), Band(on, .33f, 1.23f), Band(on, .37f, 1.16f)], [look.HatBand ?? look.Accent], Caps.None);
        on.Ball(look.HatBand ?? look.Accent, new(0, .7f, 0), .15f);
    }
}
