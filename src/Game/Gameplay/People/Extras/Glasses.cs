using Engine;
using static System.MathF;

namespace Game;

partial class Extra
{
    /// <summary>Dark, square and earnest.</summary>
    public static void Glasses(Sculptor on, PersonLook look) => Glasses(on, Finish.Satin(0x2A2F45), .75f);

    public static void RoundGlasses(Sculptor on, PersonLook look) => Glasses(on, Finish.Satin(0xE8A72E), 1);

    static void Glasses(Sculptor on, Finish color, float roundness)
    {
        foreach (var side in Physique.Sides)
        {
            on.Loop(color, .019f, 24, angle =>
            {
                var (sin, cos) = SinCos(angle);
                return on.Head.Face(side * .19f + Round(cos) * .145f, -.015f + Round(sin) * .14f, .055f);
            });
            on.Strand(color, [new(side * .33f, .01f, .45f), new(side * .5f, .01f, .3f), new(side * (on.Head.Side + .03f), 0, .02f)],
                [.018f, .018f, .018f], sides: 6);
        }
        on.Strand(color, [new(-.05f, 0, .525f), new(0, .015f, .535f), new(.05f, 0, .525f)], [.017f, .017f, .017f], sides: 6);

        float Round(float value) => CopySign(Pow(Abs(value), roundness), value);
    }
}
