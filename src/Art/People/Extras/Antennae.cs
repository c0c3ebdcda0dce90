/*
 * Grows one tapering three-point strand per side in the skin colour and sets an accent-coloured
 * ball just beyond its last point.
 */
namespace Art;

partial class Extra
{
    /// <summary>For people from further out of town.</summary>
    public static void Antennae(Sculptor on, PersonLook look)
    {
        foreach (var side in Physique.Sides)
        {
            on.Strand(look.Skin, [new(side * .2f, .42f, .1f), new(side * .25f, .62f, .12f), new(side * .38f, .76f, .14f)], [.045f, .03f, .025f], sides: 8);
            on.Ball(Finish.Satin(look.Accent), new(side * .41f, .79f, .14f), .085f);
        }
    }
}
