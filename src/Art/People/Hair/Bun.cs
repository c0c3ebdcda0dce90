/*
 * A close shell with a ball of hair high at the back and a loose lock down each side of the face.
 */
namespace Art;

partial class Hair
{
    public static void Bun(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .3f - .09f * Sculptor.Zigzag(azimuth * .9f)), .07f, (.02f, 14));
        on.Ball(color, new(0, .66f, -.2f), new System.Numerics.Vector3(.24f, .22f, .24f));
        // Only x is multiplied by side, so both locks keep the same height and depth.
        foreach (var side in Physique.Sides)
            on.Strand(color, [new(side * .47f, .22f, .24f), new(side * .545f, 0, .2f), new(side * .53f, -.2f, .19f)], [.05f, .055f, .02f], sides: 8);
    }
}
