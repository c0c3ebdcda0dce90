/*
 * Draws eyewear that follows the face. The private Glasses builds two rims, two temples and a
 * bridge, and the other styles pass it colour and roundness; Sunglasses adds lenses, while Monocle
 * draws its own rim and cord.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    /// <summary>Dark, square and earnest.</summary>
    public static void Glasses(Sculptor on, PersonLook look) => Glasses(on, Finish.Satin(0x2A2F45), .75f);

    public static void RoundGlasses(Sculptor on, PersonLook look) => Glasses(on, Finish.Satin(0xE8A72E), 1);

    public static void Sunglasses(Sculptor on, PersonLook look)
    {
        Glasses(on, Gold, .75f);
        foreach (var side in Physique.Sides)
            using (on.Mesh.At(side * .19f, -.015f, on.Head.Face(side * .19f, -.015f, .045f).Z, turn: -side * 14))
                on.Ball(Finish.Glass(0x1C2240), default, new Vector3(.158f, .15f, .04f));
    }

    public static void Monocle(Sculptor on, PersonLook look)
    {
        on.Loop(Gold, .021f, 24, angle => on.Head.Face(.19f + Cos(angle) * .14f, -.015f + Sin(angle) * .145f, .045f));
        on.Strand(Gold, [on.Head.Face(.32f, -.08f, .05f), on.Head.Face(.39f, -.25f, .05f), new(.34f, -.55f, .25f)], [.01f, .01f, .01f], sides: 6);
    }

    static void Glasses(Sculptor on, Finish color, float roundness)
    {
        foreach (var side in Physique.Sides)
        {
            on.Loop(color, .019f, 24, angle =>
            {
                var (sin, cos) = SinCos(angle);
                return on.Head.Face(side * .19f + Round(cos) * .145f, -.015f + Round(sin) * .14f, .055f);
            });
            // The last point is measured from the side of the head, so the temple clears it at
            // other head widths.
            on.Strand(color, [new(side * .33f, .01f, .45f), new(side * .5f, .01f, .3f), new(side * (on.Head.Side + .03f), 0, .02f)],
                [.018f, .018f, .018f], sides: 6);
        }
        on.Strand(color, [new(-.05f, 0, .525f), new(0, .015f, .535f), new(.05f, 0, .525f)], [.017f, .017f, .017f], sides: 6);

        // Takes the power of the size and puts the sign back, since Pow gives NaN for a negative
        // base and a fractional exponent. At 45 degrees .75 turns .707 into about .77, which
        // squares the corners; 1 leaves an ellipse.
        float Round(float value) => CopySign(Pow(Abs(value), roundness), value);
    }
}
