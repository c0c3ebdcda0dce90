using System.Numerics;
using static System.MathF;

namespace Art;

partial class Friends
{
    /// <summary>What each of them wears besides the robe, so that they can be told apart.</summary>
    static readonly Wear[][] Own = [[], [Bow], [ThreeGlasses], [Muffs], [Sprout]];

    static void Bow(Sculptor on, PersonLook look)
    {
        Finish red = 0xE83A5E;
        var knot = new Vector3(.36f, .8f, .2f);
        on.Ball(red.Shade(.85f), knot, .075f);
        foreach (var side in Physique.Sides)
            on.Strand(red, [knot, knot + new Vector3(side * .2f, .05f - side * .08f, .02f)], [.04f, .13f], .5f);
    }

    /// <summary>Glasses for three eyes. The optician was very kind about it.</summary>
    static void ThreeGlasses(Sculptor on, PersonLook look)
    {
        if (!on.IsFine)
            return;
        Finish frame = Finish.Satin(0x2A3A8A);
        foreach (var (x, y, radius) in Foam.Eyes)
        {
            var middle = Foam.Front(x, y, .1f);
            on.Loop(frame, .03f, 28, angle => middle + new Vector3(Cos(angle) * (radius + .03f), Sin(angle) * (radius + .03f), -Sin(angle) * .05f - Abs(Cos(angle)) * Abs(x) * .12f), 10);
        }
        on.Strand(frame, [new(-.05f, .2f, .87f), new(.05f, .2f, .87f)], [.028f, .028f]);
    }

    static void Muffs(Sculptor on, PersonLook look)
    {
        on.Strand(Finish.Satin(0x2FA8C8), [.. Enumerable.Range(0, 13).Select(i => i * PI / 12).Select(a => new Vector3(Cos(a) * .85f, .1f + Sin(a) * .8f, -.05f))], [.. Enumerable.Repeat(.045f, 13)]);
        foreach (var side in Physique.Sides)
            on.Ball(0x58D0E8, new(side * .86f, .05f, -.05f), new Vector3(.14f, .24f, .24f));
    }

    static void Sprout(Sculptor on, PersonLook look)
    {
        on.Strand(0x4FA83C, [new(0, .82f, 0), new(.02f, 1.02f, .02f)], [.035f, .025f]);
        foreach (var side in Physique.Sides)
            on.Strand(0x6CC44C, [new(.02f, 1, .02f), new(side * .14f, 1.1f, .04f), new(side * .27f, 1.08f, .06f)], [.03f, .09f, .02f], .45f);
    }

    /// <summary>A name badge, so that one knows whom to thank.</summary>
    static void Badge(Sculptor on, PersonLook look)
    {
        using (on.Mesh.At(.24f, on.Torso.Height * .6f, on.Torso.Front(.24f, .6f).Z + .02f, turn: 20))
            on.Mesh.Box(new(0, -.08f, 0), new(.2f, .15f, .03f), 0xFFFFFF, .015f).Box(new(0, .02f, .005f), new(.2f, .05f, .03f), 0xE8392F, .01f);
    }
}
