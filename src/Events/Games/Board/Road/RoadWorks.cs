namespace Events;

/// <summary>The road that the board pays for: built, being built, and pegged out.</summary>
sealed class RoadWorks : Component
{
    /// <summary>Between these it can grow, as wide as the window ever is.</summary>
    const float First = -8.4f, Last = 9.6f;

    const int Pieces = 60;
    const float Length = (Last - First) / Pieces;

    static readonly MeshShelf<string> Meshes = new();

    readonly SteamRoller _roller = new();
    readonly Node _new = new("new road"), _cones = new("cones");
    readonly RoadPiece[] _pieces;

    public RoadWorks()
    {
        _pieces = [.. Enumerable.Range(0, Pieces).Select(i => new RoadPiece(_new, i, First + i * Length, First + (i + 1) * Length))];
        Roller.Add(_roller);
    }

    /// <summary>Where the first mile begins, and where the last one ends.</summary>
    public (float Start, float End) Course
    {
        get;
        set
        {
            field = value;
            _cones.Transform.LocalPosition = NewRoad.At(value.End + .9f);
            Lay();
        }
    } = (-3.2f, 4.9f);

    /// <summary>The share that stands, from 0 to 1.</summary>
    public float Built
    {
        get;
        set
        {
            field = value;
            Lay();
        }
    }

    /// <summary>Where the road ends now.</summary>
    public float End => PlaceOf(Built);

    public Node Roller { get; } = new("roller");

    public float PlaceOf(float share) => float.Lerp(Course.Start, Course.End, share);

    /// <summary>There is work to be done, or it is over.</summary>
    public bool IsGrowing { set => _roller.IsWorking = value; }

    protected override void OnCreate()
    {
        foreach (var (x, z) in new[] { (0, .25f), (.5f, -.25f) })
        {
            var cone = Street.Cone.Standing();
            cone.Transform.LocalPosition = new(x, 0, z);
            cone.Transform.LocalScale = new(1.3f);
            _cones.Add(cone);
        }
        Node.Add(_new, Roller, _cones, new Node("rest")
        {
            new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get("rest", () => Toys.Build("rest of the road", mesh =>
            {
                for (var i = 1; i < 110; i++)
                    RoadPiece.Asphalt(mesh, First - i * Length, First - (i - 1) * Length, RoadPiece.HasLine(-i));
                for (var x = Last; x < 40; x += 3 * Length)
                    RoadPiece.Pegs(mesh, x);
            })) },
        });
    }

    void Lay()
    {
        for (var i = 0; i < Pieces; i++)
            _pieces[i].IsBuilt = First + i * Length < End;
        _roller.Place = End;
    }
}
