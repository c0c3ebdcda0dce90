using System.Numerics;

namespace Art;

/// <summary>Shapes arms and legs, each hanging down from its joint, in heights of the head and seen from the front.</summary>
static class Limbs
{
    const float UpperArm = Physique.UpperArm / Physique.HeadHeight, Forearm = Physique.Forearm / Physique.HeadHeight;
    const float Thigh = Physique.Thigh / Physique.HeadHeight, Shin = Physique.Shin / Physique.HeadHeight;
    const float Sole = (Physique.Hips - Physique.Thigh - Physique.Shin) / Physique.HeadHeight;

    /// <summary>The body from the waist to the neck, and what is worn on it.</summary>
    public static void Shirt(Sculptor on, PersonLook look)
    {
        var sides = on.Corners(28, 10);
        var levels = on.IsFine ? TorsoShape.Levels : TorsoShape.Levels.Where((_, i) => i is not (1 or 3 or 5));
        // Tucked in, so that it stays in the trousers when its owner bows.
        on.Mesh.Loft([on.Torso.Ring(0, sides, -.05f), .. levels.Select(up => on.Torso.Ring(Math.Max(up, .07f), sides))], [look.Top], smoothing: 60);
        look.Outfit.Details(on, look);
        look.Neckwear?.Invoke(on, look);
    }

    /// <summary>With a belt in close-up, unless trousers and bib are one.</summary>
    public static void Hips(Sculptor on, Finish color, bool belt)
    {
        var sides = on.Corners(28, 10);
        // Round at the bottom, so that it shows neither between straight legs nor behind bent ones.
        on.Mesh.Loft(
            [
                Ring.Circle(-.19f, on.Torso.RadiusAt(0) * .5f, sides, .7f), Ring.Circle(-.11f, on.Torso.RadiusAt(0) * .86f, sides, .66f),
                on.Torso.Ring(0, sides, .006f, .085f),
            ],
            [color], Caps.Bottom, smoothing: 60);
        if (!on.IsFine || !belt)
            return;
        on.Mesh.Loft(
            [on.Torso.Ring(0, sides, 0, .01f), on.Torso.Ring(0, sides, .018f, .02f), on.Torso.Ring(0, sides, .018f, .09f), on.Torso.Ring(0, sides, 0, .1f)],
            [Finish.Satin(0x5A3A2A)], Caps.None);
        on.Mesh.Box(on.Torso.Front(0, 0) + new Vector3(0, 0, .01f), new(.13f, .11f, .05f), Finish.Satin(0xFFC93A), .02f);
    }

    public static void Skirt(Sculptor on, Finish color)
    {
        var sides = on.Corners(28, 10);
        on.Mesh.Loft([on.Torso.Ring(0, sides, .13f, -.36f), on.Torso.Ring(0, sides, .06f, -.12f), on.Torso.Ring(0, sides, .006f, .085f)],
            [color], smoothing: 60);
    }

    /// <param name="whole">Whether the sleeve goes on below the elbow.</param>
    public static void Sleeve(Sculptor on, Finish color, bool whole)
    {
        if (!on.IsFine)
            on.Mesh.Lathe(default, [(.11f, -UpperArm - .02f), (.14f, -.04f), (.08f, .1f)], [color], 6, smoothing: 75);
        else if (whole)
            on.Strand(color, [new(0, -.01f, 0), new(0, -UpperArm, 0)], [.135f, .115f]);
        else
            on.Mesh.Lathe(new(0, -UpperArm * .86f, 0),
                [(.1f, .01f), (.118f, 0), (.126f, .012f), (.135f, UpperArm * .82f), (.118f, UpperArm * .86f + .07f),
                    (.07f, UpperArm * .86f + .115f)], [color], 16, smoothing: 60);
    }

    public static void LowerSleeve(Sculptor on, Finish color)
    {
        Bone(on, color, Forearm * .82f, .115f, .105f);
        if (on.IsFine)
            on.Mesh.Lathe(new(0, -Forearm * .9f, 0), [(.1f, 0), (.118f, 0), (.122f, .065f), (.1f, .07f)], [color.Shade(.86f)], 16, Caps.Bottom);
    }

    public static void BareForearm(Sculptor on, Finish skin) =>
        Bone(on, skin, Forearm, .097f, .078f);

    /// <summary>The palm looks at the body. On the street it is a ball.</summary>
    /// <param name="inwards">The direction of the body: 1 for a right hand seen from the front.</param>
    public static void Hand(Sculptor on, Finish skin, int inwards)
    {
        on.Ball(skin, new(0, -.08f, 0), new Vector3(.1f, .125f, .12f));
        if (on.IsFine)
            on.Strand(skin, [new(inwards * .03f, -.05f, .08f), new(inwards * .05f, -.1f, .15f)], [.046f, .038f], sides: 8);
    }

    /// <summary>Three fingers side by side, from the knuckles down.</summary>
    public static void Fingers(Sculptor on, Finish skin)
    {
        for (var i = 0; i < 3; i++)
            on.Strand(skin, [new(0, 0, .022f - i * .06f), new(0, -.1f - (i == 1 ? .012f : 0), .022f - i * .066f)], [.042f, .037f], sides: 8);
    }

    public static void Pointer(Sculptor on, Finish skin) =>
        on.Strand(skin, [new(0, 0, 0), new(0, -.11f, .006f)], [.043f, .038f], sides: 8);

    public static void UpperLeg(Sculptor on, Finish color) =>
        Bone(on, color, Thigh, .185f, .165f);

    /// <summary>Hangs down from a joint. On the street only its lower end is round: the upper one hides in its neighbour.</summary>
    static void Bone(Sculptor on, Finish color, float length, float radius, float endRadius)
    {
        if (on.IsFine)
            on.Strand(color, [default, new(0, -length, 0)], [radius, endRadius]);
        else
            on.Mesh.Lathe(default, [(endRadius * .5f, -length - endRadius * .75f), (endRadius, -length), (radius, 0)], [color], 6,
                Caps.Bottom, smoothing: 75);
    }

    public static void LowerLeg(Sculptor on, Finish color) =>
        on.Mesh.Lathe(new(0, -Shin + .03f, 0), [(.155f, 0), (.165f, Shin - .03f), (.1f, Shin + .05f)], [color], on.IsFine ? 20 : 6,
            Caps.Bottom, smoothing: 75);

    public static void Shoe(Sculptor on, Finish color)
    {
        var steps = on.IsFine ? 4 : 1;
        if (!on.IsFine)
            on.Mesh.Loft([Ring.Rectangle(-Sole, -.17f, .17f, -.2f, .36f, .12f, steps),
                Ring.Rectangle(.025f, -.13f, .13f, -.14f, .15f, .08f, steps)], [color]);
        else
            on.Mesh.Loft([
                Ring.Rectangle(-Sole, -.165f, .165f, -.2f, .35f, .12f, steps), Ring.Rectangle(-Sole + .05f, -.175f, .175f, -.21f, .36f, .13f, steps),
                Ring.Rectangle(.05f, -.16f, .16f, -.18f, .25f, .12f, steps), Ring.Rectangle(.1f, -.1f, .1f, -.12f, .14f, .08f, steps),
            ],
            [color.Shade(.82f), color, color]);
    }
}
