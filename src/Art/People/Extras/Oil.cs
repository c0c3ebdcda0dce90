using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>What drips off a man who comes down from the hill on a Monday.</summary>
static class Oil
{
    static readonly Finish Black = Finish.Paint(0x1A1422), Violet = Finish.Paint(0x6A3C94), Blue = Finish.Paint(0x2E6CB4);

    /// <summary>Where it runs down: direction, how far, how wide.</summary>
    static readonly (float Azimuth, float Length, float Width)[] Runs =
    [
        (-.72f, .2f, .13f), (-.27f, .085f, .1f), (.12f, .15f, .1f), (.62f, .3f, .14f), (1.25f, .24f, .16f), (-1.3f, .34f, .17f), (2.1f, .3f, .2f),
        (-2.2f, .2f, .2f), (3, .26f, .24f),
    ];

    /// <summary>Over the hair and down the forehead, like icing.</summary>
    public static void OnHead(Sculptor on, PersonLook look)
    {
        on.Shell(Black, azimuth => Edge(azimuth, .27f), .14f, smoothing: 80);
        foreach (var (azimuth, length, width) in Runs)
            if (Abs(azimuth) < 1.6f)
            {
                var low = on.Head.At(azimuth, HeadShape.LatitudeAt(.27f - length), 1.06f);
                on.Ball(Black, low, new Vector3(width * .42f, width * .58f, width * .36f));
            }
        // Hair that has given up.
        on.Strand(Black, [new(-.1f, .56f, .1f), new(.06f, .72f, .14f), new(.24f, .7f, .2f)], [.12f, .08f, .02f]);
        on.Strand(Black, [new(.12f, .56f, 0), new(-.06f, .74f, .02f), new(-.22f, .76f, .06f)], [.12f, .07f, .02f]);
        if (!on.IsFine)
            return;
        Shine(on, on.Head.At(-.45f, .85f, 1.145f), .12f);
        Shine(on, on.Head.At(.75f, .62f, 1.145f), .08f);
        foreach (var (x, y, size) in new[] { (-.36f, -.2f, .06f), (.33f, -.3f, .075f), (.42f, -.05f, .045f), (-.22f, -.38f, .05f) })
            on.Mesh.Ball(on.Head.Face(x, y, .004f), new(size, size * .8f, .022f), Black, 2);
        // A drop that is always about to fall.
        on.Ball(Black, new(.015f, -.18f, .56f), new Vector3(.042f, .06f, .042f));
    }

    /// <summary>Over the shoulders and down the shirt.</summary>
    public static void OnBody(Sculptor on, PersonLook look)
    {
        var sides = on.IsFine ? 48 : 12;
        // Each level lies on the body, or on the edge where that is higher.
        Vector3[] Row(float level, int step, float lift)
        {
            var row = new Vector3[sides];
            for (var i = 0; i < sides; i++)
            {
                var angle = i * Tau / sides;
                var up = Max(level, .68f - .36f * Drip(angle) + .012f * step);
                var radius = on.Torso.RadiusAt(up) + lift;
                row[i] = new(Cos(angle) * radius, up * on.Torso.Height, Sin(angle) * radius * .76f);
            }
            return row;
        }
        on.Mesh.Loft([Row(0, 0, -.01f), Row(0, 1, .034f), Row(0, 3, .045f), Row(.5f, 4, .04f), Row(.62f, 5, .036f), Row(.76f, 6, .032f), Row(.87f, 7, .03f), Row(.95f, 8, .03f), Row(1, 9, .02f)],
            [Black], Caps.None, smoothing: 80);
        if (on.IsFine)
            Shine(on, on.Torso.Front(-.17f, .74f, .045f), .06f);
    }

    static float Drip(float angle) => Max(0, .5f + .5f * Sin(angle * 7 + 1)) * (.55f + .45f * Sin(angle * 3));

    static float Edge(float azimuth, float height)
    {
        foreach (var (place, length, width) in Runs)
        {
            var away = (azimuth - place) / width;
            height -= length * Exp(-away * away * 2.2f) * .92f;
        }
        return height;
    }

    /// <summary>The gleam of oil. It has all colours, if one looks closely.</summary>
    static void Shine(Sculptor on, Vector3 at, float size)
    {
        on.Mesh.Ball(at, new(size, size * .62f, size * .34f), Violet, 2).Ball(at + new Vector3(size * .12f, size * .08f, size * .16f), new(size * .6f, size * .36f, size * .26f), Blue, 2);
    }
}
