using System.Numerics;

namespace Events;

/// <summary>The decorations for Halloween.</summary>
static class HalloweenModels
{
    static readonly Finish Orange = 0xF2700F, Red = 0xDD4A14, Pale = 0xFFF1D6, Bone = 0xFFF4E2, Ink = 0x2A2340, Violet = 0x6B3FA0, Grass = 0x6E8F3A;

    /// <summary>A huge pumpkin with a hat, and a cat on it.</summary>
    public static readonly Prop Centerpiece = new("great pumpkin", mesh =>
    {
        mesh.Lantern(0, 0, 1.15f, Orange, 0);
        using (mesh.At(.06f, 1.5f, -.22f, roll: -5, pitch: 7))
            Hat(mesh, .84f);
        mesh.Lantern(-1.25f, .75f, .4f, Red, 1, turn: -14).Lantern(1.3f, .65f, .34f, Pale, 2, turn: 12);
        Cat(mesh, 1.42f, -.25f);
    });

    /// <summary>Graves of things from the road.</summary>
    public static readonly Prop Graves = new("graves", mesh =>
    {
        Grave(mesh, -1.9f, -6, "HERE LIES", "MY BUMPER");
        Grave(mesh, .1f, 4, "R.I.P.", "AND OIL");
        Grave(mesh, 2, -3, "TOLD YOU", "TO BRAKE");
        mesh.Lantern(-.95f, .35f, .3f, Orange, 1).Lantern(1.15f, .4f, .26f, Red, 0);
        // Somebody in the last grave reaches out with a wrench.
        mesh.Tube([new(2.95f, -.1f, .3f), new(2.95f, .5f, .3f)], .1f, 0x8FBF6A, sides: 7).Ball(new(2.95f, .56f, .3f), new(.15f, .13f, .13f), 0x8FBF6A, 1)
            .Tube([new(2.82f, .42f, .42f), new(2.95f, .95f, .44f)], .055f, Finish.Polished(0xC8D0DC), sides: 6)
            .Lathe(new(2.96f, .95f, .44f), [(.06f, 0), (.13f, .05f), (.13f, .14f), (.05f, .18f)], [Finish.Polished(0xC8D0DC)], 6);
    });

    /// <summary>Cactuses under bed sheets, as ghosts.</summary>
    public static readonly Prop Ghosts = new("ghosts", mesh =>
    {
        Ghost(mesh, -1.7f, 0, 1.05f, 0);
        Ghost(mesh, .25f, .1f, .8f, 1);
        Ghost(mesh, 1.9f, -.1f, 1.15f, 0);
        mesh.Lantern(-.65f, .45f, .3f, Orange, 2).Lantern(2.95f, .4f, .32f, Pale, 0);
    });

    /// <summary>A skeleton who still waits for the bus.</summary>
    public static readonly Prop Waiting = new("waiting", mesh =>
    {
        Street.Bench.AddTo(mesh, -.4f, -.1f);
        using (mesh.At(-.75f, .5f, -.02f))
            Skeleton(mesh);
        using (mesh.At(1.75f, 0, -.1f))
            mesh.Cylinder(default, .06f, 2.3f, 0x59606E, sides: 8).Board(SeasonalSigns.Of("NEXT BUS", "1987", 1.25f, .8f, SignColors.Purple), 0, 1.65f, .1f, Pale, .1f, legs: false);
        mesh.Lantern(-2.2f, .3f, .4f, Red, 0, turn: -8).Lantern(.75f, .5f, .28f, Orange, 1).Lantern(2.7f, .35f, .36f, Orange, 2, turn: 8);
    });

    /// <summary>Ghosts and others for the roofs of businesses.</summary>
    public static readonly IReadOnlyList<Prop> Roofs =
    [
        new("ghost on a roof", mesh => Ghost(mesh, 0, 0, 1.6f, 0)),
        new("pumpkin on a roof", mesh =>
        {
            mesh.Lantern(0, 0, 1.05f, Orange, 0);
            using (mesh.At(.05f, 1.36f, -.2f, roll: -5, pitch: 7))
                Hat(mesh, .75f);
        }),
        new("small ghost on a roof", mesh =>
        {
            Ghost(mesh, 0, 0, 1.4f, 1);
            mesh.Lantern(.9f, .65f, .42f, Red, 1);
        }),
    ];

    /// <summary>A small ghost that hangs from a lamp.</summary>
    public static readonly Prop LampDecor = new("lamp ghost", mesh =>
    {
        mesh.Tube([new(0, .95f, 0), new(0, .1f, 0)], .02f, Ink, sides: 3);
        using (mesh.At(y: -1.05f, scale: .62f))
            Sheet(mesh, 0);
    });

    static void Grave(MeshBuilder mesh, float x, float lean, string first, string second)
    {
        Finish stone = 0xA9A6BC;
        var arch = Enumerable.Range(0, 9).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 8) * .55f, .85f + MathF.Sin(i * MathF.PI / 8) * .45f));
        var words = SeasonalSigns.Of(first, second, .92f, .62f, Carved);
        using (mesh.At(x, 0, -.1f, roll: lean, pitch: 9))
            mesh.Extrude([new(-.55f, -.2f), new(.55f, -.2f), .. arch], -.15f, .12f, stone, .05f, stone.Shade(.8f))
                .Picture(Side.Upright(new(0, .36f, .127f), words.Width, words.Height), words.UpperLeft, words.LowerRight, Finish.Sign(0xFFFFFF));
        mesh.Rock(new(x, .02f, .35f), new(.6f, .16f, .5f), 0x8A6A4A, (int)(x * 10) + 40, .2f).Rock(new(x - .5f, .08f, .2f), new(.14f, .2f, .1f), Grass, 3, .3f, 0);
    }

    static SignColors Carved => new(Color.Hex(0xA9A6BC), Color.Hex(0xA9A6BC), Color.Hex(0x3A3652), Color.Hex(0xA9A6BC));

    static void Ghost(MeshBuilder mesh, float x, float z, float size, int mood)
    {
        using (mesh.At(x, 0, z, scale: size))
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * .45f, .92f, 0), new(side * .82f, .98f, 0), new(side * .9f, 1.22f, 0), new(side * .9f, 1.5f, 0)], .22f, Finish.Satin(0xFBFAFF), .19f, 9)
                    .Ball(new(side * .9f, 1.5f, 0), new(.2f, .19f, .2f), Finish.Satin(0xFBFAFF), 1);
            // A cactus shows below the sheet.
            mesh.Cylinder(default, .34f, .4f, Grass, sides: 10);
            for (var i = 0; i < 10; i++)
                mesh.Triangle(new(MathF.Cos(i) * .33f, .1f, MathF.Sin(i) * .33f), new(MathF.Cos(i) * .33f, .18f, MathF.Sin(i) * .33f), new(MathF.Cos(i) * .46f, .16f, MathF.Sin(i) * .46f), Pale);
            using (mesh.At(y: .25f))
                Sheet(mesh, mood);
        }
    }

    /// <param name="mood">The face that is painted on the sheet. 1: surprised.</param>
    static void Sheet(MeshBuilder mesh, int mood)
    {
        var white = Finish.Satin(0xFBFAFF);
        const int sides = 20;
        Vector3[] Fold(float height, float radius, float depth) => Ring.Shape(height, sides, i => radius * (1 + (i % 2 == 0 ? depth : -depth)));
        mesh.Loft([Fold(-.06f, .66f, .1f), Fold(.3f, .58f, .06f), Fold(.8f, .5f, .02f), Fold(1.2f, .46f, 0), Fold(1.5f, .36f, 0), Fold(1.66f, .2f, 0), Fold(1.71f, .04f, 0)],
            [white.Shade(.88f), white.Shade(.95f), white], smoothing: 60);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .17f, 1.22f, .42f, turn: -side * 18, pitch: 12))
                mesh.Ball(default, new(.085f, mood == 1 ? .1f : .14f, .05f), Ink, 1).Ball(new(.02f, .05f, .045f), new(.03f, .035f, .015f), white, 0);
        mesh.Ball(new(0, .97f, .46f), mood == 1 ? new(.12f, .15f, .05f) : new(.09f, .06f, .04f), Ink, 1);
    }

    static void Skeleton(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .13f, .05f, 0), new(side * .16f, .08f, .5f), new(side * .16f, -.42f, .55f)], .05f, Bone, sides: 6)
                .Ball(new(side * .16f, .08f, .5f), new(.08f), Bone, 1).Box(new(side * .16f, -.5f, .65f), new(.13f, .1f, .3f), Bone)
                .Tube([new(side * .24f, .75f, 0), new(side * .36f, .42f, .08f), new(side * .14f, .22f, .34f)], .042f, Bone, sides: 6).Ball(new(side * .14f, .22f, .36f), new(.07f), Bone, 1);
        mesh.Box(new(0, 0, 0), new(.38f, .14f, .22f), Bone, .06f).Tube([new(0, .1f, 0), new(0, .95f, 0)], .05f, Bone, sides: 6);
        for (var rib = 0; rib < 4; rib++)
            mesh.Box(new(0, .36f + rib * .12f, .02f), new(.3f + rib * .05f, .06f, .24f), Bone, .03f);
        using (mesh.At(0, 1.15f, .03f, pitch: 14, roll: -8))
        {
            mesh.Ball(default, new(.25f, .24f, .24f), Bone, 2).Box(new(0, -.27f, .08f), new(.26f, .13f, .2f), Bone, .04f);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .1f, .01f, .2f), new(.07f, .08f, .05f), Ink, 1).Box(new(side * .045f, -.24f, .18f), new(.03f, .09f, .02f), Ink, 0);
            mesh.Ball(new(0, -.09f, .23f), new(.03f, .035f, .02f), Ink, 0);
            mesh.Lathe(new(0, .15f, 0), [(.46f, 0), (.48f, .03f), (.27f, .06f), (.25f, .3f), (.18f, .34f)], [0xB9763E, 0xC98A4B, 0xE8392F, 0xC98A4B], 16);
        }
    }

    static void Hat(MeshBuilder mesh, float size)
    {
        using (mesh.At(scale: size))
            mesh.Lathe(default, [(1.12f, .03f), (1.16f, .08f), (.62f, .15f)], [Violet.Shade(.7f), Violet], 22)
                .Loft([Ring.Circle(.12f, .6f), Ring.Circle(.34f, .55f), Shift(.95f, .32f, .05f), Shift(1.4f, .17f, .2f), Shift(1.68f, .03f, .5f)],
                    [Orange, Violet, Violet, Violet.Shade(1.1f)], smoothing: 50)
                .Box(new(0, .15f, .53f), new(.26f, .2f, .1f), Finish.Polished(0xFFC93A), .03f);

        static Vector3[] Shift(float height, float radius, float x) => [.. Ring.Circle(height, radius).Select(point => point + new Vector3(x, 0, 0))];
    }

    static void Cat(MeshBuilder mesh, float x, float z)
    {
        using (mesh.At(x, 0, z, turn: -12))
        {
            mesh.Lathe(default, [(.3f, 0), (.34f, .18f), (.24f, .5f), (.17f, .68f)], [Ink], 12).Ball(new(0, .86f, .06f), new(.25f, .22f, .22f), Ink, 2)
                .Tube([new(.2f, .08f, -.1f), new(.55f, .12f, 0), new(.68f, .4f, 0), new(.6f, .72f, 0)], .06f, Ink, .04f, 6);
            foreach (var side in new[] { -1, 1 })
                mesh.Lathe(new(side * .15f, 1, .04f), [(.09f, 0), (.01f, .2f)], [Ink], 5).Ball(new(side * .1f, .89f, .24f), new(.06f, .07f, .03f), Finish.Neon(0xB8FF5A), 1);
        }
    }
}
