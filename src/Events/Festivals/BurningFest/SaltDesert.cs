using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The stage of the burning festival: a night in the salt desert, with the wooden clock in its middle.</summary>
sealed class SaltDesert : FestivalStage
{
    static readonly Lighting Night = Lighting.GoldenHour with
    {
        ToSun = new(-.6f, .8f, .9f), Sun = new Vector3(.7f, .72f, 1) * 1.1f, Sky = new Vector3(.42f, .4f, 1) * .62f,
        Bounce = new Vector3(.8f, .5f, .9f) * .34f, Surfaces = new(.95f), Rim = 1.1f, ContactShadows = false,
        HazeAmount = .5f, HazeStart = 40, HazeEnd = 110, Haze = new(.2f, .1f, .5f),
        Lamps =
        [
            new(new(0, .6f, -17), 8, new(2.6f, 1.1f, .35f)), new(new(0, 3.4f, -17), 6, new(1.1f, .5f, .25f)), new(new(-2.6f, 1.4f, 2.6f), 3.2f, new(1.3f, .55f, .3f)),
            new(new(2.6f, 1.4f, 2.6f), 3.2f, new(1.2f, .5f, .4f)), new(new(-4.4f, .8f, -7), 3.6f, new(1.5f, .3f, .9f)), new(new(4.4f, .8f, -7), 3.6f, new(.2f, .9f, 1.3f)),
        ],
    };

    static readonly Sprite Dusk = new("night", new(64, 640, canvas => canvas.Wash(0, 640, (0x0C0A38, 0), (0x1E1468, .3f), (0x4A2498, .55f), (0xB03A9A, .75f), (0xFF7A6A, 1))));
    static readonly Sign Crust = SignPainter.Paint(24, 24, canvas => Salt.Paint(canvas, 2400, 2400, 105, 0x8C86CC, 0xD4CEFF, 8));

    public static readonly PersonLook Dancer = Cast.Lena with { Top = 0x9CF05C, HairColor = 0xF2558C };

    static readonly PersonLook Clerk = new("Clerk")
    {
        Skin = SkinTone.Rose, Head = new(1.03f, .08f), Hair = Hair.Short, HairColor = 0x5A3A28, Extras = [Extra.Glasses],
        Outfit = Outfit.Suit, Top = 0xF4F1EA, Accent = 0xE8392F, Pants = 0x39404F, Shoes = 0x2A2230,
    };

    static readonly PersonLook[] Crowd = [Cast.Ziggy, Cast.Pilar, Cast.Marlo, Cast.Wren, Cast.Dottie, Cast.Gus, Cast.Mabel];

    /// <summary>The flames of each stage of the fire, with their size as Z: first the wood burns, then the clock's feet, and at last its bells.</summary>
    static readonly Vector3[][] Fires =
    [
        [new(-1, .1f, .9f), new(.05f, .1f, 1.1f), new(1.05f, .1f, .95f)],
        [new(-1.85f, .1f, 1.7f), new(-.5f, .1f, 1.4f), new(.6f, .1f, 1.5f), new(1.9f, .1f, 1.8f)],
        [new(-1.15f, 3, 1.3f), new(-.45f, 3.3f, 1), new(.4f, 3.3f, 1.15f), new(1.2f, 3, 1.4f)],
    ];

    readonly Node _clock;
    readonly Guest[] _guests;

    public SaltDesert() : this(Monday(), [new(Dancer, Mood.Happy, "Dance"), new(Clerk, Mood.Happy, "HandsUp")]) { }

    SaltDesert(Node clock, Guest[] guests) : base(Night, Scene(clock), Air(), Growth(guests)) => (_clock, _guests) = (clock, guests);

    protected override Sprite Sky => Dusk;

    /// <summary>The stage for a poster: as it is on the last night.</summary>
    public static ModelView Alone()
    {
        var scene = Scene(Monday());
        scene.Add([.. Growth([new(Dancer, Mood.Happy, "Dance"), new(Clerk, Mood.Happy, "HandsUp")]).Select(grown => grown.Thing)]);
        scene.Add(Part("moon", SaltSky.Moon).At(-5, 11.4f, -70), FlyingTie().At(1.3f, 3.95f, -5).Scaled(.58f));
        return new(scene) { Pitch = -1, Width = 5, Middle = new(0, 2.65f, 0), Detail = 1, Lighting = Night };
    }

    /// <summary>The stage on the morning after: the clock has burned down.</summary>
    public static ModelView Closed()
    {
        var scene = new Node("salt desert")
        {
            Part("salt", Ground), Part("moon", SaltSky.Moon).At(6.4f, 7.6f, -70), Part("embers", MondayModel.Embers).At(.2f, 0, -8).Scaled(1.25f),
            new Guest(Clerk, Mood.Worried).Person.At(-1.5f, 0, -3.4f).Turned(168).Scaled(1.15f), new Guest(Dancer, Mood.Asleep, "Sleep").Person.At(2.1f, 0, -4.2f).Turned(200).Scaled(1.1f),
            Car("duck car", Parade.Duck, 0xF2558C, 3.8f, 200), Car("snail car", Parade.Snail, 0x6A4AE0, -3.8f, 24),
        };
        return new(scene)
        {
            Pitch = -1, Width = 5.8f, Middle = new(0, 2.9f, 0), Detail = 1, IsLively = true,
            Lighting = ClosingTime.Night(new NearLamp(new(0, .8f, -8.2f), 6, new(3.4f, 1.3f, .4f)),
                new NearLamp(new(-1.2f, 2.2f, -1.6f), 3.4f, new(1.7f, 1.2f, .8f)), new NearLamp(new(2.2f, 1.6f, -2.4f), 2.6f, new(1.1f, .7f, .6f))),
        };
    }

    /// <summary>The clock flinches at each match.</summary>
    public override void Feed()
    {
        _clock.Transform.KillTweens(completes: true);
        _clock.PunchScale(.04f, .3f, 2).Unscaled();
    }

    protected override void Cheer()
    {
        foreach (var guest in _guests)
            guest.Hop();
    }

    static Node Monday() => Part("monday", MondayModel.Build).At(0, 0, -19);

    static Node Scene(Node clock) => new("salt desert") { Part("salt", Ground), clock };

    static IReadOnlyList<(int Step, Node Thing)> Growth(Guest[] guests) =>
    [
        (1, guests[0].Person.At(-2.24f, 0, -3.4f).Turned(162).Scaled(1.17f)), (2, Wood(0)), (3, guests[1].Person.At(2.38f, 0, -3.4f).Turned(194).Scaled(1.15f)),
        (3, Part("career", Papers)), (4, Lamps(-1)), (5, Lamps(1)),
        (6, Car("duck car", Parade.Duck, 0xF2558C, 3.7f, 200)), (7, Wood(1)), (9, Car("snail car", Parade.Snail, 0x6A4AE0, -3.5f, 24)), (12, Wood(2)), (16, Wood(3)),
        .. Fires.Select((flames, i) => (8 + i * 5, new Node($"fire {i}") { new Fire(flames) }.At(0, 0, -18.2f))),
        .. Crowd.Select((look, i) => (2 + i * 2, Fan(look, i))),
    ];

    static Node Air() => new("air")
    {
        Part("moon", SaltSky.Moon).At(-6.4f, 14.6f, -70), FlyingTie().At(1.45f, 4.75f, -5),
    };

    static Node FlyingTie() => new("flying tie") { new Aloft(new(.3f, .16f, 0), 12), Tossed(Part("tie", SaltSky.Tie)) };

    static Node Tossed(Node tie)
    {
        tie.Transform.LocalRotation = Rotations.Euler(0, 24, -52);
        return tie.Scaled(.95f);
    }

    static Node Wood(int load) => Part($"wood {load}", mesh => MondayModel.Wood(mesh, load)).At(0, 0, -19);

    static Node Lamps(int side) => Part($"fest lights {side}", mesh => mesh.Lights(new(side * .5f, 1.62f, 0), new(side * 3.4f, 1.5f, .4f), .32f, 9, side + 1, 1)
        .Cylinder(new(side * 3.4f, 0, .4f), .03f, 1.54f, 0xFFF0D8, .025f, 12)).At(0, 0, -18.6f).Scaled(2.1f);

    /// <summary>A guest far away, at the clock's feet.</summary>
    static Node Fan(PersonLook look, int place)
    {
        var x = -1.75f + place * .6f;
        return Part($"fan {place}", mesh => mesh.Person(look, Move.Cheer, 0, 0, place * 50 % 60 - 30)).At(x, 0, -14.2f + MathF.Abs(x) * .5f).Scaled(.34f);
    }

    static Node Car(string name, Action<MeshBuilder, Func<int, Finish>> head, int skirt, float x, float turn) => Part(name, mesh =>
    {
        for (var wheel = -.6f; wheel < 2; wheel += 1.9f)
            using (mesh.Facing(wheel, .26f, .72f))
                mesh.Lathe(default, [(.26f, -.2f), (.28f, 0), (.22f, .08f)], [0x20223A], 24, cap: Satin(0xFFE9B8));
        mesh.Box(new(.55f, .24f, 0), new(3.3f, .56f, 1.8f), Satin(skirt), .12f).Box(new(.55f, .74f, 0), new(3.4f, .1f, 1.94f), Satin(0xFFD23A), .04f);
        for (var lamp = -1f; lamp < 2.2f; lamp += .3f)
            mesh.Ball(new(lamp, .3f, .93f), new(.06f), Neon(0xFFF0A0));
        using (mesh.At(-.2f, .78f))
            head(mesh, color => Satin(color));
    }).At(x, 0, -8.5f).Turned(turn).Scaled(.8f);

    /// <summary>Sheets of paper that somebody has thrown into the air.</summary>
    static void Papers(MeshBuilder mesh)
    {
        var random = new Random(12);
        foreach (var (x, y, roll) in new[] { (1.45f, 2.2f, 24f), (1.7f, 2.75f, -18), (3.1f, 2.15f, 35), (2.85f, 2.85f, -30), (1.36f, 1.5f, 60), (3.3f, 1.7f, -50) })
            using (mesh.At(x, y, -3.3f, random.Next(-30, 30), 1.13f, random.Next(-20, 20), roll))
            {
                mesh.Box(default, new(.24f, .32f, .012f), 0xFFFFFF, 0).Flat(Side.Upright(new(-.02f, .08f, .012f), .12f, .03f), 0xE8392F);
                foreach (var line in new[] { .15f, .22f })
                    mesh.Flat(Side.Upright(new(0, line, .012f), .16f, .03f), 0x8A94B8);
            }
    }

    static void Ground(MeshBuilder mesh)
    {
        mesh.Box(new(0, -1.6f, -60), new(260, 1.5f, 150), 0x7E78C0, 0).Picture(Side.Lying(new(0, 0, -8), 26, 26), Crust.UpperLeft, Crust.LowerRight, 0xFFFFFF);
        var random = new Random(8);
        for (var star = 0; star < 220; star++)
            mesh.Ball(new((random.NextSingle() - .5f) * 70, 5 + random.NextSingle() * 24, -72), new(.035f + random.NextSingle() * .06f), Neon(star % 4 == 0 ? 0xFFD8C0 : 0xE8ECFF), 1);
        foreach (var (x, wide, high) in new[] { (-37f, 18f, 1.8f), (-17, 16, 2.2f), (-3, 20, 1.4f), (15, 18, 2.6f), (36, 20, 2) })
            mesh.Rock(new(x, -.2f, -84), new(wide, high, 3), 0x3A2A78, (int)x + 40, .3f, 2);
    }

    /// <summary>The flames on the clock.</summary>
    /// <param name="places">The places of the flames, with their size as Z.</param>
    sealed class Fire(Vector3[] places) : Component
    {
        readonly Node[] _flames = [.. places.Select(place => Part("flame", MondayModel.Flame).At(place.X, place.Y, 0))];

        protected override void OnCreate() => Node.Add(_flames);

        protected override void OnUpdate()
        {
            foreach (var (i, flame) in _flames.Index())
            {
                var (sin, cos) = MathF.SinCos((float)(Clock.UnscaledTime * 5 % (8 * Math.Tau)) + i * 2.4f);
                flame.Transform.LocalScale = places[i].Z * new Vector3(1 - .1f * sin, 1 + .2f * sin, 1);
                flame.Transform.LocalRotation = Rotations.Euler(0, 0, 7 * cos);
            }
        }
    }
}
