/*
 * Holds the neon colours and draws the props for the casino street. Fixed props are shared fields;
 * Bow and Hotel build a new prop from the colours or the height they are given. Downtown differs
 * from them: it writes straight into a mesh that its caller owns, scaled to the radii and height
 * that come with the call. Where chance plays a part, the generator has a given seed, so the same
 * input gives the same shape.
 */
using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="NeonStrip"/> has.</summary>
static class NeonStripSights
{
    /// <summary>
    /// These stand first so that they are set before anything below can read them.
    /// </summary>
    public static readonly Finish Pink = 0xF028A0, Cyan = 0x18C0F0, Gold = 0xF0A020, Violet = 0x9040F0;

    /// <summary>An arrow that nobody can miss, to a place where everybody loses.</summary>
    public static readonly Prop Arrow = new("neon arrow", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * 1.1f, 0, 0), .18f, 5, 0x6D7585, sides: 8);
        mesh.Board(SignPainter.Word("LUCKY 18", 4.6f, 1.6f, SignColors.Purple), 0, 4.6f, .2f, Neon(0xFFD84A), .35f, legs: false)
            .Bulbs(new(0, 4.5f, .3f), 4.9f, 1.8f, 11, 4);
        using (mesh.At(0, 6.6f, .1f))
            mesh.Extrude([new(-2.6f, .5f), new(.9f, .5f), new(.9f, -.3f), new(2.8f, 1), new(.9f, 2.3f), new(.9f, 1.5f), new(-2.6f, 1.5f)],
                -.2f, .2f, Neon(0xFF5A3C))
                .Extrude([new(-2.3f, .75f), new(1.2f, .75f), new(1.2f, .4f), new(2.2f, 1), new(1.2f, 1.6f), new(1.2f, 1.25f), new(-2.3f, 1.25f)],
                    .2f, .26f, Neon(0xFFE24A), .02f);
    });

    /// <summary>A pyramid of this year, which looks older than the real ones.</summary>
    public static readonly Prop Pyramid = new("pyramid", mesh =>
    {
        // The body narrows to .14 of its width, and 9 * .14 = 1.26 is the width of the glowing
        // tip, so the two meet without a step.
        mesh.Box(default, new(9, 6.5f, 9), 0x302868, 0, new(.14f, .14f)).Box(new(0, 6.5f, 0), new(1.26f, 1.1f, 1.26f), Neon(0xFFE890), 0, new(.02f, .02f));
        for (var i = 0; i < 4; i++)
            using (mesh.At(turn: i * 90))
            {
                mesh.Tube([new(4.5f, 0, 4.5f), new(.63f, 6.5f, .63f)], .14f, Neon(Gold), sides: 4);
                // Each half is the wall's distance from the middle at that height, plus a little:
                // at y 1.6 it is 4.5 - 1.6 * 3.87 / 6.5, about 3.55, and the band sits at 3.56. A
                // new size for the pyramid needs new pairs here.
                foreach (var (y, half) in new[] { (1.6f, 3.56f), (3.2f, 2.6f), (4.8f, 1.65f) })
                    mesh.Box(new(0, y, half), new(half * 2, .12f, .12f), Neon(Cyan), 0);
            }
    });

    /// <summary>A chapel: married in five minutes, or your money back.</summary>
    public static readonly Prop Chapel = new("chapel", mesh =>
    {
        mesh.Extrude([new(-2, 0), new(2, 0), new(2, 2.4f), new(0, 4), new(-2, 2.4f)], -2, 2, 0xFFF0F4, .06f, 0xF080B0)
            .Panel(Side.Upright(new(0, -.4f, 2), 1.3f, 2.5f), Lamp(0xFFD890), .6f).Flat(Side.Lying(new(0, .05f, 3.6f), 2.6f, 3.2f), 0xD01830);
        using (mesh.At(0, 4, 1.6f))
            mesh.Extrude([new(0, 0), new(1.2f, 1.2f), new(1.1f, 1.9f), new(.5f, 2.1f), new(0, 1.6f), new(-.5f, 2.1f), new(-1.1f, 1.9f), new(-1.2f, 1.2f)],
                -.15f, .15f, Neon(Pink));
        // The with expression dresses a copy in white, so the driver in the shared list keeps his
        // own clothes.
        mesh.Person(4, Move.Cheer, -.7f, 3.8f).Person(Crowd.Drivers[1] with { Top = 0xFFFFFF }, Move.BlowKiss, .7f, 3.8f);
    });

    /// <summary>Paving on both sides of the road, with a glowing kerb and a star for everybody who has ever won here.</summary>
    public static readonly Prop Boulevard = new("boulevard", mesh =>
    {
        // Five tiles reach from x 4.4 to 18.4 on each side. The first column has its middle at
        // 5.8, where the stars lie too.
        const float tile = 2.8f, kerb = 4.4f;
        foreach (var side in new[] { -1, 1 })
            for (var row = -18; row < 24; row++)
            {
                // The chequer also holds for negative rows: an odd sum leaves 1 or -1, but not 0.
                for (var column = 0; column < 5; column++)
                    mesh.Flat(Side.Lying(new(side * (kerb + (column + .5f) * tile), -.01f, row * tile), tile, tile),
                        (row + column) % 2 == 0 ? 0x8C78A8 : 0x786898);
                // This strip follows the outer edge of the paving, at 18.4, and lies .02 above the
                // tiles so that the two don't flicker.
                mesh.Flat(Side.Lying(new(side * (kerb + 5 * tile), .01f, row * tile), .22f, tile), Neon(side < 0 ? Cyan : Pink));
                // Only rows 8 to 23 get a star, from z 22.4 to 64.4.
                if (row > 7)
                    using (mesh.At(side * (kerb + tile / 2), 0, row * tile))
                        mesh.Loft([Ring.Star(.01f, .85f, .38f, 10)], [Neon(Gold)], Caps.Top);
            }
    });

    /// <summary>Where other places have mountains: a block of towers, too far away for more than their lit floors.</summary>
    public static void Downtown(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        // Four towers draw from one generator in turn, so an extra draw anywhere changes all that
        // comes after it.
        var random = new Random(seed);
        foreach (var (x, z) in new[] { (-.55f, -.4f), (.5f, -.5f), (-.1f, .5f), (.7f, .45f) })
            using (mesh.At(x * radiusX, 0, z * radiusZ))
            {
                // A tower is .45 to .6 of radiusX wide, and its top lies between 2 + .6 and 2 +
                // 1.5 times the height.
                var (width, top) = (radiusX * (.45f + random.NextSingle() * .15f), 2 + height * (.6f + random.NextSingle() * .9f));
                // The foot is sunk by 1, and the box is 1 taller to make up for it, so the roof
                // still ends at top.
                mesh.Box(new(0, -1, 0), new(width, top + 1, width), land.RockBands[random.Next(land.RockBands.Count)], 0)
                    .Box(new(0, top, 0), new(width * .5f, .8f, width * .5f), land.RockTop, 0)
                    .Flat(Side.Upright(new(0, top - .35f, width / 2 + .03f), width, .3f), Neon(new[] { Pink, Cyan, Violet, Gold }[random.Next(4)]));
                // Rows stop short of the neon band under the roof: a top of 8 gives y 1, 2.4, 3.8,
                // 5.2 and 6.6. About a third of the windows are left out, which leaves bare wall
                // there. Windows face +z only.
                for (var y = 1f; y < top - 1.3f; y += 1.4f)
                    for (var i = -1; i <= 1; i++)
                        if (random.Next(3) > 0)
                            mesh.Flat(Side.Upright(new(i * width * .29f, y, width / 2 + .03f), width * .19f, .65f), Sign(0xFFC050));
            }
    }

    /// <summary>A bow of light over the road.</summary>
    public static Prop Bow(Finish outer, Finish inner) => new("neon bow", mesh =>
    {
        const int steps = 14;
        // Runs from the left foot over the crown to the right foot in 15 points. Without Max, a
        // sine rounded below zero at the last point would turn into NaN.
        Vector3[] Curve(float half, float height) =>
            [.. Enumerable.Range(0, steps + 1).Select(i =>
                new Vector3(-MathF.Cos(i * MathF.PI / steps) * half, MathF.Sqrt(Math.Max(0, MathF.Sin(i * MathF.PI / steps))) * height, 0))];
        mesh.Tube(Curve(4.5f, 6.7f), .15f, Neon(outer), sides: 5).Tube(Curve(4.2f, 6.1f), .1f, Neon(inner), sides: 5);
        // The range drops both end points, which lie on the ground, and leaves 13 bulbs.
        foreach (var bulb in Curve(4.8f, 7.3f)[1..^1])
            mesh.Ball(bulb, new(.17f), Neon(0xFFD860), 0);
    });

    /// <summary>A tower where nobody sleeps, so most lights are on.</summary>
    public static Prop Hotel(int floors, Finish trim) => new("hotel", mesh =>
    {
        const float half = 2.7f, floor = 1.3f;
        var (top, random) = (floors * floor + .8f, new Random(floors));
        mesh.Box(default, new(half * 2, top, half * 2), 0x40387C, .1f).Box(new(0, top, 0), new(half, .9f, half), 0x54489C, .1f);
        // Each turn adds one wall's roof light and one corner light, so four turns close the frame
        // without drawing a corner twice.
        foreach (var turn in new[] { 0, 90, 180, 270 })
            using (mesh.At(turn: turn))
            {
                mesh.Box(new(0, top - .1f, half), new(half * 2 + .2f, .24f, .24f), Neon(trim), 0).Box(new(half, 0, half), new(.18f, top, .18f), Neon(trim), 0);
                for (var i = 0; i < floors * 4 && turn != 180; i++)
                    mesh.Flat(Side.Upright(new(i % 4 * 1.2f - 1.8f, .7f + i / 4 * floor, half + .02f), .7f, .75f),
                        random.Next(4) == 0 ? 0x282450 : Neon(0xF0B040));
            }
        mesh.Ball(new(0, top + 1.5f, 0), new(.7f), Neon(trim), 1);
    });

    /// <summary>Let into the ground, so that cars and people can stand on it.</summary>
    public static readonly Prop Roulette = new("roulette floor", mesh =>
    {
        const int pockets = 20;
        // The heights differ by a few hundredths to keep the layers apart: gold at .02, pockets at
        // .04, the star up to .06. The pockets cover 1.9 to 3.5, so gold shows as a ring on either
        // side of them.
        Vector3[] inner = Ring.Circle(.04f, 1.9f, pockets), outer = Ring.Circle(.04f, 3.5f, pockets);
        mesh.Lathe(default, [(3.8f, 0), (3.8f, .02f)], [Neon(Gold)], pockets, cap: Neon(Gold))
            .Lathe(default, [(1.7f, 0), (1.7f, .04f)], [0x148858], pockets, cap: 0x148858)
            .Loft([Ring.Star(.04f, 1.4f, .4f, 8), Ring.Star(.06f, 1.4f, .4f, 8)], [Neon(Gold)], Caps.Top);
        // The remainder joins pocket 19 to pocket 0. The count has to be even, or two pockets of
        // one colour would meet there.
        for (var i = 0; i < pockets; i++)
            mesh.Quad(inner[i], inner[(i + 1) % pockets], outer[(i + 1) % pockets], outer[i], i % 2 == 0 ? Neon(0xD01830) : 0x202038);
    });

    /// <summary>A palm with a ring of light round its trunk.</summary>
    public static readonly Prop LitPalm = new("lit palm", mesh =>
    {
        Plants.Palm(1).AddTo(mesh, 0, 0);
        mesh.Lathe(default, [(.8f, 0), (.8f, .3f), (.6f, .3f)], [0xFFFFFF, Neon(0xFFD27A)], 14, cap: Neon(0xFFC46A));
        for (var i = 0; i < 5; i++)
            mesh.Lathe(new(i * i * .035f, .9f + i * .75f, 0), [(.27f, 0), (.3f, .07f), (.27f, .14f)], [Neon(i % 2 == 0 ? 0xFFC46A : 0xFF8AD8)], 9);
    });
}
