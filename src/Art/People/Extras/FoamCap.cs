using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    internal static readonly Finish FoamWhite = new(Color.White, (Surface)76);

    /// <summary>A helping on the head, with a cherry, because fire crews do things properly.</summary>
    public static void FoamCap(Sculptor on, PersonLook look)
    {
        // On whatever is on the head.
        var top = look.Hat is null ? .46f : .7f;
        foreach (var (y, radius, thick) in new[] { (0, .34f, .2f), (.2f, .23f, .17f), (.36f, .12f, .13f) })
            on.Loop(FoamWhite, thick, 20, angle => new(Cos(angle) * radius, top + y, Sin(angle) * radius), 12);
        on.Ball(FoamWhite, new(0, top + .1f, 0), new Vector3(.34f, .34f, .34f));
        on.Ball(Finish.Paint(0xE01838), new(0, top + .58f, 0), .12f);
        foreach (var (x, y, z) in new[] { (-.52f, .28f, .3f), (.56f, .1f, .24f), (-.34f, -.44f, .48f) })
            on.Ball(FoamWhite, new(x, y, z), .11f);
    }
}
