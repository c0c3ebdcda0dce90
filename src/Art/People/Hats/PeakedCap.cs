using System.Numerics;

namespace Art;

partial class Hat
{
    /// <summary>For captains, chauffeurs and others who are never lost.</summary>
    public static void PeakedCap(Sculptor on, PersonLook look)
    {
        var band = look.HatBand ?? 0x2A2F45;
        on.Mesh.Loft([Oval(on, .25f, .5f, .47f), Oval(on, .26f, .54f, .51f), Oval(on, .39f, .54f, .51f)], [band], Caps.None);
        on.Mesh.Loft([Oval(on, .39f, .55f, .52f), Oval(on, .53f, .67f, .62f), Oval(on, .59f, .64f, .59f), Oval(on, .66f, .3f, .3f)],
            [look.HatColor], Caps.Top, smoothing: 60);
        on.Ball(Finish.Satin(band), new(0, .275f, .4f), new Vector3(.42f, .04f, .3f));
        on.Ball(Gold, new(0, .45f, .56f), new Vector3(.09f, .085f, .04f));
    }
}
