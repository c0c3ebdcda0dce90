using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>What is worn around the neck.</summary>
public static partial class Neckwear
{
    /// <summary>A red bandana, knotted in front.</summary>
    public static void Bandana(Sculptor on, PersonLook look)
    {
        Finish red = 0xE8392F;
        var top = on.Torso.Height;
        on.Loop(red, .06f, 20, angle => new(Cos(angle) * .235f, top - .01f - .03f * Max(0, Sin(angle)), Sin(angle) * .2f + .01f), 10);
        on.Ball(red.Shade(.9f), new(0, top - .08f, .24f), new Vector3(.075f, .065f, .06f));
        foreach (var side in Physique.Sides)
            on.Strand(red, [new(side * .02f, top - .1f, .26f), new(side * .07f, top - .2f, .315f), new(side * .1f, top - .28f, .325f)],
                [.035f, .06f, .012f], .5f, 8);
    }

    public static void BowTie(Sculptor on, PersonLook look)
    {
        var knot = new Vector3(0, on.Torso.Height - .08f, .27f);
        on.Ball(look.Accent.Shade(.85f), knot, .055f);
        foreach (var side in Physique.Sides)
            on.Strand(look.Accent, [knot, knot + new Vector3(side * .13f, 0, -.02f)], [.03f, .085f], .5f, 10);
    }

    public static void Pearls(Sculptor on, PersonLook look)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos(-1.15f + i * .2875f);
            on.Ball(0xFFF6E6, new(sin * .27f, on.Torso.Height - .04f - cos * .07f, cos * .235f + .03f), .045f);
        }
    }

    /// <summary>Knitted, a little too long, and as yellow as the Friends of the Road.</summary>
    public static void Scarf(Sculptor on, PersonLook look)
    {
        Finish yellow = 0xFFB81A, dark = 0xE88E08;
        var top = on.Torso.Height;
        on.Loop(yellow, .1f, 24, angle => new(Cos(angle) * .265f, top - .01f, Sin(angle) * .235f + .02f), 12);
        on.Ball(dark, new(.17f, top - .07f, .27f), new Vector3(.1f, .09f, .08f));
        on.Strand(yellow, [new(.17f, top - .1f, .29f), new(.21f, top - .34f, .37f), new(.2f, top - .62f, .37f)], [.075f, .11f, .115f], .42f);
        on.Strand(yellow, [new(.13f, top - .1f, .3f), new(.08f, top - .28f, .385f), new(.06f, top - .4f, .39f)], [.065f, .095f, .095f], .42f);
        if (!on.IsFine)
            return;
        foreach (var (x, y, z) in new[] { (.2f, -.62f, .37f), (.06f, -.4f, .39f) })
            for (var i = -2; i <= 2; i++)
                on.Strand(dark, [new(x + i * .042f, top + y - .02f, z), new(x + i * .048f, top + y - .13f, z)], [.02f, .012f]);
        on.Strand(dark, [new(.1f, top - .5f, .405f), new(.31f, top - .5f, .37f)], [.022f, .022f]);
    }

    /// <summary>For somebody who has just been washed.</summary>
    public static void Towel(Sculptor on, PersonLook look)
    {
        Finish white = 0xFFFFFF, pink = 0xFF8AB0;
        var top = on.Torso.Height;
        on.Loop(white, .095f, 20, angle => new(Cos(angle) * .27f, top - .02f - .02f * Max(0, Sin(angle)), Sin(angle) * .22f - .01f), 10);
        foreach (var side in Physique.Sides)
        {
            on.Strand(white, [new(side * .22f, top - .03f, .2f), new(side * .21f, top - .3f, .36f), new(side * .2f, top - .56f, .355f)], [.085f, .115f, .115f], .4f);
            on.Strand(pink, [new(side * .2f - .1f, top - .5f, .395f), new(side * .2f + .1f, top - .5f, .37f)], [.025f, .025f]);
        }
    }
}
