namespace Art;

partial class Hat
{
    /// <summary>A bellhop's, with golden braid.</summary>
    public static void Pillbox(Sculptor on, PersonLook look)
    {
        using (on.Mesh.At(.1f, .42f, .05f, roll: -14))
            on.Mesh.Lathe(default, [(.35f, 0), (.35f, .1f), (.34f, .11f), (.34f, .27f), (.35f, .28f), (.35f, .32f), (.3f, .34f)],
                [Gold, Gold, look.HatColor, Gold, Gold, look.HatColor], on.IsFine ? 28 : 8);
    }
}
