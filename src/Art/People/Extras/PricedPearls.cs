/*
 * Puts a pearl at each ear and hangs a paper tag from a thread on the positive side. Thread and
 * tag are both placed from hook, so they move together with the width of the head.
 */
using System.Numerics;

namespace Art;

partial class Extra
{
    /// <summary>A pearl on each ear. One still has its price on it, and so it shall stay.</summary>
    public static void PricedPearls(Sculptor on, PersonLook look)
    {
        Finish paper = Finish.Satin(0xFFD23A), ink = 0x7A3A12;
        foreach (var side in Physique.Sides)
            on.Ball(Finish.Paint(0xFFF6E6), new(side * (on.Head.Side + .055f), -.2f, .06f), .068f);
        var hook = new Vector3(on.Head.Side + .075f, -.27f, .1f);
        on.Strand(0xFFFFFF, [hook, hook + new Vector3(.02f, -.08f, .03f)], [.012f, .012f], sides: 5);
        using (on.Mesh.At(hook.X + .025f, hook.Y - .08f, hook.Z + .04f, turn: -12, roll: 9))
        {
            // The top edge lies at y = 0, so the tag hangs down from its origin near the thread's
            // lower end.
            on.Mesh.Extrude([new(-.105f, -.27f), new(.105f, -.27f), new(.105f, -.07f), new(.05f, 0), new(-.05f, 0), new(-.105f, -.07f)], -.014f, .014f, paper, .008f, 0xC8841A);
            // The strokes run at z .018, before the paper's front at .014, or the ink would sink
            // into it.
            if (on.IsFine)
                on.Mesh.Ball(new(0, -.045f, .014f), new(.016f, .016f, .008f), ink, 1)
                    .Tube([new(.05f, -.115f, .018f), new(.015f, -.1f, .018f), new(-.035f, -.11f, .018f), new(-.035f, -.145f, .018f), new(.035f, -.175f, .018f),
                        new(.035f, -.21f, .018f), new(-.01f, -.222f, .018f), new(-.05f, -.208f, .018f)], .011f, ink, sides: 6)
                    .Tube([new(0, -.085f, .018f), new(0, -.24f, .018f)], .01f, ink, sides: 6);
        }
    }
}
