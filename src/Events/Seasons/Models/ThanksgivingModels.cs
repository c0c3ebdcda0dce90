namespace Events;

/// <summary>The decorations for Thanksgiving: the harvest, and turkeys who don't want to be dinner.</summary>
static class ThanksgivingModels
{
    static readonly Finish Plumage = 0x8A4A2A, Wattle = 0xE8392F, Beak = 0xFFB01E, Straw = 0xDDA650, Husk = 0xB98A3C, Orange = 0xF2700F, Pale = 0xFFE9C4, Ink = 0x2E3244;

    static readonly Finish[] Feathers = [0xE8392F, 0xFF8A1E, 0xFFC93A, 0xFF8A1E, 0xC8422A, 0xFF8A1E, 0xFFC93A, 0xFF8A1E, 0xE8392F];

    /// <summary>A huge turkey, who campaigns for other food.</summary>
    public static readonly Prop Centerpiece = new("great turkey", mesh =>
    {
        using (mesh.At(-.25f, 0, 0, scale: 1.55f))
        {
            Turkey(mesh);
            PilgrimHat(mesh);
        }
        using (mesh.At(1.35f, 0, .35f, turn: -7))
            mesh.Cylinder(default, .06f, 1.9f, 0xC98A4B, sides: 8)
                .Board(SeasonalSigns.Of("EAT MORE", "TACOS", 1.5f, .95f, SignColors.Red), 0, 1.25f, .1f, Pale, .1f, legs: false);
        mesh.Pumpkin(-1.65f, .6f, .38f, Orange).Pumpkin(-1.15f, 1, .24f, 0xDD4A14);
    });

    public static readonly Prop Harvest = new("harvest", mesh =>
    {
        Bale(mesh, -1.7f, -.1f, 4);
        Bale(mesh, -.75f, 0, -5);
        Bale(mesh, -1.2f, -.05f, 2, y: .62f);
        Shock(mesh, .75f, 0, 1);
        Shock(mesh, 2.5f, -.1f, .86f);
        mesh.Pumpkin(-1.15f, 0, .32f, Orange, y: 1.24f).Pumpkin(-.2f, .55f, .34f, 0xDD4A14).Pumpkin(1.5f, .4f, .44f, Orange).Pumpkin(2, .7f, .24f, Pale);
    });

    /// <summary>Turkeys disguised as customers.</summary>
    public static readonly Prop Disguised = new("disguised turkeys", mesh =>
    {
        Bale(mesh, -2.3f, -.1f, 3);
        foreach (var (x, size, turn) in new[] { (-.95f, .82f, 6f), (.55f, .72f, -4f), (1.95f, .86f, -8f) })
            using (mesh.At(x, 0, 0, turn, size))
            {
                Turkey(mesh);
                Glasses(mesh);
            }
        mesh.Pumpkin(-2.2f, 0, .3f, Orange, y: .62f).Pumpkin(2.95f, .4f, .34f, 0xDD4A14);
    });

    /// <summary>A turkey who sits at the table already, so that he is a guest.</summary>
    public static readonly Prop Dinner = new("dinner", mesh =>
    {
        mesh.Box(new(0, .72f, .2f), new(2.5f, .1f, .85f), 0xC98A4B, .04f).Box(new(0, .8f, .2f), new(1.5f, .04f, .88f), 0xE8392F, .01f);
        foreach (var x in new[] { -1.1f, 1.1f })
            foreach (var z in new[] { -.1f, .5f })
                mesh.Box(new(x, 0, z), new(.1f, .74f, .1f), 0x9A6636, 0);
        mesh.Lathe(new(0, .84f, .25f), [(.26f, 0), (.38f, .1f), (.36f, .15f), (.05f, .2f)], [0xE8A85A, 0xD88A3A, 0xF0C25A], 16).Pumpkin(-.75f, .2f, .17f, Orange, y: .84f)
            .Cylinder(new(.7f, .84f, .2f), .2f, .03f, 0xFFFFFF).Cylinder(new(.7f, .87f, .2f), .07f, .2f, Finish.Satin(0xB02A4A), sides: 8);
        using (mesh.At(0, .12f, -.55f, scale: .95f))
        {
            Turkey(mesh);
            PilgrimHat(mesh);
        }
        Shock(mesh, -2.2f, 0, .9f);
        Bale(mesh, 2.3f, 0, -6);
        mesh.Pumpkin(2.3f, 0, .34f, Orange, y: .62f);
    });

    /// <summary>Turkeys who hide on the roofs of businesses.</summary>
    public static readonly IReadOnlyList<Prop> Roofs =
    [
        new("turkey on a roof", mesh =>
        {
            using (mesh.At(scale: 1.7f))
            {
                Turkey(mesh);
                Glasses(mesh);
            }
        }),
        new("harvest on a roof", mesh => mesh.Pumpkin(-.1f, 0, 1, Orange).Pumpkin(1.05f, .5f, .5f, 0xDD4A14).Pumpkin(-1.05f, .6f, .44f, Pale)),
        new("pilgrim on a roof", mesh =>
        {
            using (mesh.At(scale: 1.7f))
            {
                Turkey(mesh);
                PilgrimHat(mesh);
            }
        }),
    ];

    /// <summary>Corn that hangs from the street lamps.</summary>
    public static readonly Prop LampDecor = new("corn", mesh =>
    {
        mesh.Tube([new(0, .95f, 0), new(0, .05f, 0)], .02f, 0x9A6636, sides: 3).Box(new(0, -.06f, 0), new(.34f, .14f, .16f), 0xE8392F, .04f);
        for (var i = 0; i < 3; i++)
            using (mesh.At((i - 1) * .12f, -.02f, 0, roll: (i - 1) * -20))
                mesh.Lathe(new(0, -.85f, 0), [(.03f, 0), (.11f, .12f), (.13f, .45f), (.09f, .72f)], [i == 1 ? 0xFFC93A : 0xE87A2A], 9)
                    .Tube([new(.06f, -.1f, .06f), new(.16f, -.45f, .1f)], .05f, Husk, .01f, 4).Tube([new(-.06f, -.1f, .06f), new(-.16f, -.4f, .1f)], .05f, Husk, .01f, 4);
    });

    /// <summary>A turkey as tall as a hen would like to be. He looks to the south.</summary>
    static void Turkey(MeshBuilder mesh)
    {
        foreach (var (i, feather) in Feathers.Index())
        {
            var angle = (i - (Feathers.Length - 1) / 2f) * 20;
            using (mesh.At(0, .55f, -.26f, pitch: 12, roll: -angle))
                mesh.Extrude([new(-.07f, .1f), new(.07f, .1f), new(.2f, .72f), new(.15f, .98f), new(0, 1.08f), new(-.15f, .98f), new(-.2f, .72f)], -.05f, .04f, feather, .03f)
                    .Extrude([new(-.1f, .78f), new(.1f, .78f), new(.08f, .92f), new(0, .99f), new(-.08f, .92f)], 0, .055f, Pale, .01f);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .16f, .3f, 0), new(side * .17f, .05f, .02f)], .05f, Beak, sides: 5).Box(new(side * .17f, 0, .1f), new(.2f, .06f, .28f), Beak, .02f)
                .Ball(new(side * .43f, .62f, 0), new(.13f, .28f, .3f), Plumage.Shade(.8f), 1);
        mesh.Ball(new(0, .62f, 0), new(.46f, .44f, .46f), Plumage, 2).Ball(new(0, .56f, .16f), new(.33f, .32f, .34f), Plumage.Shade(1.35f), 2)
            .Tube([new(0, .85f, .2f), new(0, 1.15f, .28f), new(0, 1.35f, .3f)], .15f, Plumage.Shade(1.15f), .13f, 9).Ball(new(0, 1.42f, .31f), new(.22f, .21f, .21f), Plumage.Shade(1.15f), 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .1f, 1.48f, .48f), new(.085f, .1f, .05f), 0xFFFFFF, 1).Ball(new(side * .09f, 1.48f, .525f), new(.04f, .05f, .02f), Ink, 1);
        mesh.Lathe(new(0, 1.36f, .5f), [(.001f, -.05f), (.07f, 0), (.001f, .05f)], [Beak], 6);
        using (mesh.At(0, 1.36f, .48f, pitch: -90))
            mesh.Lathe(default, [(.08f, 0), (.01f, .2f)], [Beak], 7);
        mesh.Tube([new(.03f, 1.36f, .55f), new(.07f, 1.2f, .57f), new(.05f, 1.08f, .53f)], .05f, Wattle, .035f, 6);
    }

    static void PilgrimHat(MeshBuilder mesh)
    {
        using (mesh.At(0, 1.59f, .29f, pitch: 5, roll: -7))
            mesh.Lathe(default, [(.36f, 0), (.37f, .04f), (.22f, .06f), (.21f, .14f), (.17f, .4f)], [Ink, Ink, 0xFFFFFF, Ink], 16, cap: Ink)
                .Box(new(0, .06f, .2f), new(.11f, .1f, .05f), Finish.Polished(0xFFC93A), .01f);
    }

    /// <summary>Glasses with a false nose and a moustache.</summary>
    static void Glasses(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .125f, 1.49f, .56f, pitch: -90))
                mesh.Lathe(default, [(.135f, -.02f), (.15f, 0), (.135f, .03f), (.1f, .03f), (.1f, -.02f)], [Ink], 14, Caps.None);
        mesh.Ball(new(0, 1.4f, .62f), new(.09f, .11f, .1f), 0xFFB98A, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(0, 1.3f, .66f), new(side * .12f, 1.29f, .64f), new(side * .24f, 1.34f, .58f)], .065f, 0x3A2A22, .02f, 6);
    }

    static void Bale(MeshBuilder mesh, float x, float z, float turn, float y = 0)
    {
        using (mesh.At(x, y, z, turn))
        {
            mesh.Box(default, new(.98f, .62f, .66f), Straw, .07f, top: Straw.Shade(1.1f));
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .25f, -.01f, 0), new(.05f, .65f, .69f), 0xB8763A, .01f);
        }
    }

    /// <summary>A bundle of corn stalks that lean on each other.</summary>
    static void Shock(MeshBuilder mesh, float x, float z, float size)
    {
        using (mesh.At(x, 0, z, scale: size))
        {
            for (var i = 0; i < 15; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 15);
                mesh.Tube([new(cos * .52f, 0, sin * .52f), new(cos * .1f, 1.3f, sin * .1f), new(cos * .36f, 2.1f, sin * .36f)], .085f, i % 2 == 0 ? Husk : Straw, .03f, 5)
                    .Triangle(new(cos * .12f, 1.4f, sin * .12f), new(cos * .62f, 1.75f, sin * .62f), new(cos * .7f, 1.3f, sin * .7f), Husk)
                    .Triangle(new(cos * .62f, 1.75f, sin * .62f), new(cos * .12f, 1.4f, sin * .12f), new(cos * .7f, 1.3f, sin * .7f), Husk);
            }
            mesh.Cylinder(new(0, 1.16f, 0), .21f, .16f, 0xE8392F, sides: 10);
        }
    }
}
