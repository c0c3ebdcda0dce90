/*
 * Turns a cup and a glass lens for each eye within one tilted placement; the lens, at .122, just
 * fits the cup's opening of .125.
 */
namespace Art;

partial class Extra
{
    /// <summary>Pushed up on the forehead.</summary>
    public static void Goggles(Sculptor on, PersonLook look)
    {
        foreach (var side in Physique.Sides)
            using (on.Mesh.At(side * .165f, .4f, .47f, turn: -side * 14, pitch: -66))
            {
                var sides = on.IsFine ? 20 : 8;
                on.Mesh.Lathe(new(0, -.06f, 0), [(.15f, 0), (.155f, .08f), (.125f, .1f)], [0x5A4A42, Finish.Satin(0xC9CFD8)], sides);
                on.Mesh.Lathe(new(0, .03f, 0), [(.122f, 0), (.1f, .03f)], [Finish.Glass(0x46C3E8)], sides);
            }
    }
}
