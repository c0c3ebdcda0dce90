using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Three roads out of one crossing: each as far as it is built, and pegged out from there.</summary>
sealed class Crossroads : Component
{
    const float Half = .8f, Bed = 1.12f, Plaza = 1.5f;

    /// <summary>Whoever is seen from above leans back, so that one sees more than his hat.</summary>
    const float Lean = 24;

    readonly IReadOnlyList<BoardRoad> _roads;
    readonly SteamRoller _roller = new();
    readonly Node _ground = new("roads"), _works = new("works");
    Trail[] _trails = [];
    Vector3 _middle;

    public Crossroads(IReadOnlyList<BoardRoad> roads, int played)
    {
        (_roads, Played) = (roads, played);
        _works.Add(_roller);
        Lay(lies: false, 0);
    }

    /// <summary>The one that the board builds now.</summary>
    public int Played { get; }

    /// <summary>Where the partner of a road lives.</summary>
    public Vector3 EndOf(int road) => _trails[road].To;

    /// <summary>Where the player stands: on his road, behind the roller.</summary>
    public Vector3 Front => _trails[Played].At(Math.Max(0, _roads[Played].Built - 1.25f / _trails[Played].Length));

    /// <summary>A window that lies has room at the sides, and one that stands above.</summary>
    /// <param name="reach">How far to the right a partner can live there.</param>
    public void Lay(bool lies, float reach)
    {
        _middle = lies ? new(7.7f, 0, -.4f) : new(0, 0, -7.95f);
        _trails = lies
            ? [new(_middle, new(7.9f, 0, -6.4f), new(reach + .1f, 0, -5.9f)), new(_middle, new(11, 0, -1.9f), new(reach - .5f, 0, .2f)), new(_middle, new(8, 0, 4.7f), new(reach - 2.3f, 0, 5.2f))]
            : [new(_middle, new(-4.9f, 0, -8.2f), new(-4.6f, 0, -12.7f)), new(_middle, new(1.7f, 0, -10.4f), new(0, 0, -13)), new(_middle, new(4.9f, 0, -8.2f), new(4.6f, 0, -12.7f))];
        _ground.DestroyChildren();
        _ground.Add(Part("roads", Build));
        _ground.Add([.. _roads.Index().Where(road => road.Item.Partner is null).Select(road => Vacancy(_trails[road.Index]))]);
        _roller.Transform.LocalScale = new(.95f);
        var (share, step) = (_roads[Played].Built, .9f / _trails[Played].Length);
        _roller.Stand(_trails[Played].At(share + step * .5f), _trails[Played].At(share + step * .6f));
    }

    protected override void OnCreate() => Node.Add(_ground, _works);

    void Build(MeshBuilder mesh)
    {
        foreach (var trail in _trails)
            trail.Strip(mesh, 0, 1, -Bed, Bed, .02f, 0xD08A54);
        mesh.Cylinder(_middle, Plaza + .3f, .03f, 0xD08A54, sides: 40, bevel: .005f);
        // To the board, whose car pays for it all.
        var board = _middle with { X = Math.Min(_middle.X, 5), Z = Math.Max(_middle.Z, -5) };
        Pave(mesh, new(_middle, (_middle + board) / 2, board), 1);
        foreach (var (number, trail) in _trails.Index())
        {
            var built = _roads[number].Built;
            Pave(mesh, trail, Math.Max(built, (Plaza - .1f) / trail.Length));
            for (var peg = MathF.Ceiling(Math.Max(built, (Plaza + .4f) / trail.Length) * 14) + (built > 0 ? 1 : 0); peg <= 14; peg++)
                foreach (var side in new[] { -1, 1 })
                {
                    var foot = trail.At(peg / 14) + trail.Side(peg / 14) * side * .92f;
                    mesh.Box(foot, new(.09f, .36f, .09f), 0xFFF0D0, .02f).Box(foot + new Vector3(0, .26f, 0), new(.11f, .12f, .11f), Satin(0xFF5A3C), .02f);
                }
        }
        mesh.Cylinder(_middle, Plaza, .07f, 0x626675, sides: 40, bevel: .005f).Cylinder(_middle, .62f, .12f, 0xFFF6E0, sides: 32, bevel: .02f)
            .Cylinder(_middle, .52f, .16f, 0x8CC152, sides: 32, bevel: .03f);
        Plants.PricklyPear.AddTo(mesh, _middle.X, _middle.Z, 30, .45f);
    }

    static void Pave(MeshBuilder mesh, Trail trail, float built)
    {
        trail.Strip(mesh, 0, built, -Half, Half, .06f, 0x626675);
        var free = (Plaza - .1f) / trail.Length;
        if (built <= free)
            return;
        trail.Strip(mesh, free, built, -Half + .05f, -Half + .14f, .08f, 0xFFF6E0);
        trail.Strip(mesh, free, built, Half - .14f, Half - .05f, .08f, 0xFFF6E0);
        for (var dash = free; dash < built; dash += .6f / trail.Length)
            trail.Strip(mesh, dash, Math.Min(built, dash + .36f / trail.Length), -.05f, .05f, .08f, 0xFFD24A);
    }

    /// <summary>Nobody has come for the job yet, and somebody stands in.</summary>
    static Node Vacancy(Trail trail) => Part("stand-in", mesh =>
    {
        const float height = 3.7f;
        var plant = Plants.Cactus(2);
        plant.AddTo(mesh, 0, 0, scale: height / plant.Mesh.Bounds.Size.Y);
        using (mesh.At(0, height - .5f, roll: -8, scale: 1.35f))
            Hat.HardHat(new(mesh, Cast.June.Head, new(1, 1), fine: true), Cast.June with { HatColor = 0xFF7A2E });
    }).At(trail.To.X, 0, trail.To.Z).Turned(0, Lean);

    static Node Part(string name, Action<MeshBuilder> build) => new(name) { new MeshRenderer { Material = SignPainter.Material, Mesh = Toys.Build(name, build) } };
}
