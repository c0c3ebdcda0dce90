using System.Numerics;

namespace Events;

/// <summary>Three roads from one crossing, each as far as it is built. The steam roller stands on the road that gets the player's miles.</summary>
sealed class Crossroads : Component
{
    const float Bed = 1.12f, Plaza = 1.5f, Island = .62f;

    /// <summary>How far the roller's middle is ahead of the asphalt, and how far behind it the player stands.</summary>
    const float Ahead = .45f, Behind = 1.6f;

    static readonly MeshShelf<(Vector3 Middle, Vector3 End)> Meshes = new();

    /// <summary>The roads in a portrait window.</summary>
    static readonly Trail[] Upright = From(new(0, 0, -7.95f),
        (new(-4.9f, 0, -8.2f), new(-4.25f, 0, -12.7f)), (new(1.7f, 0, -10.4f), new(0, 0, -13)), (new(4.9f, 0, -8.2f), new(4.25f, 0, -12.7f)));

    readonly SteamRoller _roller = new();
    readonly StandIn[] _standIns = [new(), new(), new()];
    readonly Node _ground = new("roads"), _works = new("works");
    readonly ToyGarage _garage = new();
    Trail[] _trails = [];
    RoadWorks[] _asphalt = [];
    BoardRoads _roads;
    Vector3 _middle;
    (bool Lies, float Reach)? _laid;

    public Crossroads(BoardRoads roads)
    {
        _roads = roads;
        _works.Add(new Node("roller") { _roller });
        _works.Add([.. _standIns.Select(one => new Node("stand-in") { one })]);
        Garage.Add(_garage);
        Garage.ActiveSelf = false;
        _works.Add(Garage);
        Lay(lies: false, 0);
    }

    /// <summary>The roads at a run's beginning, for a poster: the roller is on the middle road, and the right one has no partner.</summary>
    public static Node Picture()
    {
        const float built = .3f;
        var (roller, road) = (new SteamRoller(), Upright[1]);
        var picture = new Node("roads")
        {
            new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get(default, () => Toys.Build("roads", mesh =>
            {
                Build(mesh, Upright);
                foreach (var trail in Upright)
                    RoadWorks.Lay(mesh, trail, trail == road ? built : 0);
            }, isNear: false)) },
            new Node("roller") { roller }, new Node("stand-in") { new StandIn() }.At(Upright[2].To.X, 0, Upright[2].To.Z),
        };
        roller.Drive(road.At(built) + road.Ahead(built) * Ahead, road.Ahead(built));
        return picture;
    }

    /// <summary>Shows the roads without an act.</summary>
    public BoardRoads Roads
    {
        get => _roads;
        set
        {
            _roads = value;
            foreach (var (number, road) in value.All.Index())
            {
                _asphalt[number].Built = ShareOf(road);
                _standIns[number].Node.ActiveSelf = road.Partner is null;
            }
            Roll(_trails[value.Played], ShareOf(value.All[value.Played]));
        }
    }

    /// <summary>Whether the roller is working.</summary>
    public bool IsWorking { set => _roller.IsWorking = value; }

    /// <summary>Removes the roller when all roads are built.</summary>
    public void SendHome() => _roller.Node.ActiveSelf = false;

    /// <summary>The garage into which the car drives when all roads are built.</summary>
    public Node Garage { get; } = new("garage");

    public float GarageDoor { set => _garage.Open = value; }

    /// <summary>Where the road from the board meets the crossing.</summary>
    public Vector3 Exit => _middle with { X = Math.Min(_middle.X, 5.6f), Z = Math.Max(_middle.Z, -6.3f) };

    /// <summary>Where the partner of a road lives.</summary>
    public Vector3 EndOf(int road) => _trails[road].To;

    /// <summary>The player's place, behind the roller.</summary>
    public Vector3 Front => _roller.Transform.LocalPosition - _roller.Heading * Behind;

    public Vector3 Roller => _roller.Transform.LocalPosition;

    /// <summary>A partner has come for a road, and the cactus that stood there leaves.</summary>
    public Sequence Greet(int road) => _standIns[road].Leave();

    /// <summary>Moves the roller to another road: back to the crossing, around the cactus in its middle, and out again.</summary>
    /// <param name="roads">The roads as they are when the roller leaves.</param>
    public Tween Change(BoardRoads roads, int road)
    {
        const int backwards = 10, around = 24, out_ = 10;
        var (here, there, share) = (_trails[roads.Played], _trails[road], ShareOf(roads.All[road]));
        var (left, came) = (AngleOf(here.At(0)), AngleOf(there.At(0)));
        // The roller goes at least half around the crossing, even if the other road is close by.
        var turn = (came - left + 2 * MathF.Tau) % MathF.Tau is > MathF.PI and var far ? far : (came - left + 2 * MathF.Tau) % MathF.Tau + MathF.Tau;
        Vector3[] way =
        [
            .. Enumerable.Range(0, backwards).Select(i => here.At(float.Lerp(ShareOf(roads.All[roads.Played]), 0, i / (float)backwards))),
            .. Enumerable.Range(0, around + 1).Select(i => float.Lerp(left, left + turn, i / (float)around))
                .Select(angle => _middle + new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * (Plaza - .3f)),
            .. Enumerable.Range(0, out_ + 1).Select(i => there.At(float.Lerp(0, share, i / (float)out_))),
        ];
        return Tween.Between(0, way.Length - 1.001f, 1.9f, at =>
        {
            var step = (int)at;
            var ahead = way[step + 1] - way[step];
            _roller.Drive(Vector3.Lerp(way[step], way[step + 1], at - step), step < backwards ? -ahead : ahead);
        }, this).Ease(Ease.InOutSine);
    }

    /// <summary>Lays the roads where the window has room for them: at the right in a landscape window, above the board in a portrait one.</summary>
    /// <param name="reach">How far to the right there is room for partners.</param>
    public void Lay(bool lies, float reach)
    {
        if (_laid == (lies, reach))
            return;
        _laid = (lies, reach);
        _middle = lies ? new(7.7f, 0, -.4f) : Upright[0].From;
        _trails = lies
            ? From(_middle, (new(7.9f, 0, -6.4f), new(reach + .1f, 0, -5.9f)), (new(11, 0, -1.9f), new(reach - .5f, 0, .2f)), (new(8, 0, 4.7f), new(reach - 2.3f, 0, 5.2f)))
            : Upright;
        _asphalt = [.. _trails.Select(trail => new RoadWorks(trail))];
        _ground.DestroyChildren();
        var crossing = Meshes.Get((_middle, _trails[0].To), () => Toys.Build("crossing", mesh => Build(mesh, _trails)));
        _ground.Add(new Node("crossing") { new MeshRenderer { Material = SignPainter.Material, Mesh = crossing } });
        _ground.Add([.. _asphalt.Select(road => new Node("road") { road })]);
        foreach (var (road, standIn) in _standIns.Index())
            standIn.Node.Transform.LocalPosition = EndOf(road);
        Garage.Transform.LocalPosition = _middle;
        Garage.Transform.LocalRotation = Rotations.Yaw(lies ? 45 : 0);
        Roads = _roads;
    }

    protected override void OnCreate() => Node.Add(_ground, _works);

    /// <summary>How much of a road is shown as asphalt. Its end is hidden by the partner's sign, so it is paved quickly with the last miles.</summary>
    static float ShareOf(BoardRoad road)
    {
        const float nearly = .9f, seen = .54f;
        return road.Built < nearly ? road.Built / nearly * seen : float.Lerp(seen, 1, (road.Built - nearly) / (1 - nearly));
    }

    static Trail[] From(Vector3 middle, params (Vector3 Bend, Vector3 End)[] roads) => [.. roads.Select(road => new Trail(middle, road.Bend, road.End, Plaza - .1f))];

    float AngleOf(Vector3 place) => MathF.Atan2(place.Z - _middle.Z, place.X - _middle.X);

    void Roll(Trail trail, float built)
    {
        var ahead = trail.Ahead(built);
        _roller.Drive(trail.At(built) + ahead * Ahead, ahead);
    }

    static void Build(MeshBuilder mesh, IReadOnlyList<Trail> trails)
    {
        var middle = trails[0].From;
        foreach (var trail in trails)
            trail.Strip(mesh, -.1f, 1, -Bed, Bed, .02f, 0xD08A54);
        mesh.Cylinder(middle, Plaza + .3f, .03f, 0xD08A54, sides: 40, bevel: .005f);
        // The short road to the board.
        var board = middle with { X = Math.Min(middle.X, 5), Z = Math.Max(middle.Z, -5) };
        for (var dash = 0; dash < 2; dash++)
            RoadWorks.Pave(mesh, new(middle, (middle + board) / 2, board, Plaza - .1f), dash / 2f, (dash + 1) / 2f);
        mesh.Cylinder(middle, Plaza, .07f, 0x626675, sides: 40, bevel: .005f).Cylinder(middle, Island, .12f, 0xFFF6E0, sides: 32, bevel: .02f)
            .Cylinder(middle, Island - .1f, .16f, 0x8CC152, sides: 32, bevel: .03f);
        Plants.PricklyPear.AddTo(mesh, middle.X, middle.Z, 30, .45f);
    }
}
