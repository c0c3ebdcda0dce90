using System.Numerics;

namespace Events;

/// <summary>A fair at dusk, with the grill in its middle.</summary>
sealed class BarbecueStage : FestivalStage
{
    static readonly Lighting Dusk = Lighting.GoldenHour with
    {
        ToSun = new(-.7f, .62f, 1), Sun = new Vector3(1, .68f, .46f) * 1.9f, Sky = new Vector3(.62f, .48f, 1) * .85f, Surfaces = new(.95f), Rim = 1, ContactShadows = false,
        HazeStart = 27, HazeEnd = 110, HazeAmount = .6f, Haze = new(.62f, .26f, .62f),
        Lamps = [new(new(0, 1.5f, .5f), 2.2f, new(1.5f, .6f, .2f)), new(new(-2.2f, 2.2f, 1), 2.4f, new(.8f, .5f, .25f)), new(new(2.2f, 2.2f, 1), 2.4f, new(.8f, .5f, .25f))],
    };

    static readonly Sprite Evening = new("evening", new(64, 640, canvas => canvas.Wash(0, 640, (0x5A3CC0, 0), (0xB858C4, .3f), (0xFF7A8A, .55f), (0xFFB45E, .8f), (0xFFE08A, 1))));

    public static readonly PersonLook Otis = Cast.Boone with { Name = "Otis", Hat = Hat.Toque, HatColor = 0xFFFFFF, Outfit = Outfit.Apron, Top = 0xE8392F, Accent = 0xFFFFFF };

    readonly Guest _cook;
    readonly Guest[] _guests;
    int _served;

    public BarbecueStage() : this(new(Otis, Mood.Grin),
    [
        new(Cast.Marlo, Mood.Happy, isEating: true), new(Cast.Lena, Mood.Starry, isEating: true), new(Cast.Gus, Mood.Happy, isEating: true),
        new(Cast.Dottie, Mood.Happy, isEating: true),
    ]) { }

    BarbecueStage(Guest cook, Guest[] guests) : base(Dusk, Scene(cook), Air(), Growth(guests)) => (_cook, _guests) = (cook, guests);

    protected override Sprite Sky => Evening;

    /// <summary>The stage for a poster: as it is on the last evening.</summary>
    public static ModelView Alone()
    {
        var scene = Scene(new(Otis, Mood.Grin));
        scene.Add([.. Growth([new(Cast.Marlo, Mood.Happy, isEating: true), new(Cast.Lena, Mood.Starry, isEating: true)]).Select(grown => grown.Thing)]);
        scene.Add(new Node("airship") { new Aloft(new(.3f, .06f, 0), 2), Part("sausage", FairSky.Sausage).Turned(-14) }.At(-1.15f, 4.75f, -6).Scaled(.62f));
        return new(scene) { Pitch = -1, Width = 5.6f, Middle = new(0, 2.95f, 0), Detail = 1, Lighting = Dusk };
    }

    /// <summary>The stage after the last evening: the fire is nearly out, and one guest is still there.</summary>
    public static ModelView Closed()
    {
        var scene = Scene(new(Otis, Mood.Asleep, "Sleep"));
        scene.Add(new Guest(Cast.Lena, Mood.Starry, isEating: true).Person.At(2.2f, .12f, .45f).Turned(200).Scaled(1.08f), Tent(1, -2.3f, -9), Tent(0, -4.6f, -7),
            new Node("wheel") { new FairWheel() }.At(2.5f, 2.7f, -16));
        return new(scene)
        {
            Pitch = -1, Width = 5.8f, Middle = new(0, 2.9f, 0), Detail = 1,
            Lighting = ClosingTime.Night(
                new NearLamp(new(0, 1.9f, 1), 3.4f, new(3.2f, 1.7f, .8f)), new NearLamp(new(1.8f, 2.1f, 1.9f), 3, new(2f, 1.35f, .8f)),
                new NearLamp(new(0, 3.4f, -2), 5, new(1.6f, .9f, .5f))),
        };
    }

    /// <summary>The guests who are there are served one after the other.</summary>
    public override void Feed()
    {
        _cook.Serve();
        if (_guests.Where(guest => guest.Person.ActiveSelf).ToArray() is { Length: > 0 } there)
            there[_served++ % there.Length].Hop();
    }

    protected override void Cheer()
    {
        foreach (var guest in _guests)
            guest.Hop();
    }

    static Node Scene(Guest cook) => new("barbecue")
    {
        Part("ground", FairModel.Ground), Part("grill", GrillModel.Build), Part("poles", FairModel.Poles), cook.Person.At(0, .16f, -.78f).Turned(180).Scaled(1.14f),
    };

    /// <summary>What comes with which step. No two things share a place.</summary>
    static IReadOnlyList<(int Step, Node Thing)> Growth(Guest[] guests) =>
    [
        (1, guests[0].Person.At(-2.3f, .12f, .35f).Turned(160).Scaled(1.08f)), (2, Tent(1, -2.3f, -9)), (3, guests[1].Person.At(2.2f, .12f, .45f).Turned(200).Scaled(1.08f)),
        (4, Part("lights -1", mesh => FairModel.MoreLights(mesh, -1))), (5, Part("lights 1", mesh => FairModel.MoreLights(mesh, 1))), (6, Tent(0, -4.6f, -7)),
        (7, new Node("wheel") { new FairWheel() }.At(2.5f, 2.7f, -16)), (9, Tent(3, 5.4f, -7.5f)), (11, Tent(2, -7, -10)), (13, Tent(0, 8.4f, -9)), (15, Tent(1, -10, -8)),
        .. guests.Skip(2).Select((guest, i) => (17 + 2 * i, guest.Person.At(i == 0 ? -3.9f : 3.9f, 0, -1.6f).Turned(i == 0 ? 155 : 205).Scaled(1.08f))),
    ];

    static Node Air() => new("air")
    {
        new Node("airship") { new Aloft(new(.5f, .1f, 0), 2), Part("sausage", FairSky.Sausage).Turned(-14) }.At(1.15f, 5.1f, -6),
        new Node("balloon") { new Aloft(new(.2f, .3f, 0), 3), Part("balloon", FairSky.Balloon) }.At(-4.1f, 7.7f, -23),
    };

    static Node Tent(int color, float x, float z) => Part($"tent {color}", mesh => FairModel.Tent(mesh, color)).At(x, 0, z);

    /// <summary>Turns the Ferris wheel, and keeps its cabins upright.</summary>
    sealed class FairWheel : Component
    {
        readonly Node _wheel = Part("fair wheel", FairModel.Wheel);
        readonly Node[] _cabins = [.. Enumerable.Range(0, 8).Select(i => Part($"cabin {i}", mesh => FairModel.Cabin(mesh, i)))];

        protected override void OnCreate()
        {
            Node.Add(_wheel, Part("wheel stand", FairModel.WheelStand));
            Node.Add(_cabins);
        }

        protected override void OnUpdate()
        {
            var turn = (float)(Clock.UnscaledTime * .12 % Math.Tau);
            _wheel.Transform.LocalRotation = Rotations.Euler(0, 0, -float.RadiansToDegrees(turn));
            foreach (var (i, cabin) in _cabins.Index())
                cabin.Transform.LocalPosition = new(MathF.Sin(turn + i * MathF.Tau / 8) * 2.5f, MathF.Cos(turn + i * MathF.Tau / 8) * 2.5f, 0);
        }
    }
}
