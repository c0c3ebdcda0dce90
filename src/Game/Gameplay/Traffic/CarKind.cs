using System.Numerics;

namespace Game;

/// <summary>What all cars of one kind have in common.</summary>
public sealed class CarKind
{
    /// <summary>The measures for keeping distance end a little inside the bumpers, so that cars in a queue stand close.</summary>
    const float Inside = .55f;

    /// <summary>The metres by which mirrors widen the model. They don't count, for they give way when they touch something.</summary>
    const float Mirrors = .3f;

    /// <summary>Read from the finished model when first needed, because most kinds of car never come to the player's level.</summary>
    readonly Lazy<Measures> _measures;

    public CarKind(CarModel model, Prop? trailer = null)
    {
        (Model, Trailer) = (model, trailer);
        Template = new(model.Name, () => TrafficCar.Build(this));
        Portrait = new(model.Name, mesh =>
        {
            using var turned = mesh.At(turn: 180);
            model.Build(mesh, CarPaint.All[2].Body, CarPaint.All[2].Accent);
        }, -28);
        _measures = new(() =>
        {
            var bounds = model.Mesh(CarPaint.All[0]).Bounds;
            var (front, coupling, width) = (-bounds.Min.Z, bounds.Max.Z, bounds.Size.X - Mirrors);
            return new(front, coupling, coupling + (trailer?.Mesh.Bounds.Max.Z ?? 0), width, bounds.Max.Y, new Vector2(width / 2, Math.Max(front, coupling)).Length());
        });
    }

    public CarModel Model { get; }

    /// <summary>For buttons and cards.</summary>
    public Trinket Portrait { get; }

    public CarType CarType { get; init; }

    /// <summary>What the car pulls, and how far behind its middle that hangs on it.</summary>
    public Prop? Trailer { get; }
    public float Coupling => _measures.Value.Coupling;

    /// <summary>Whether there is only one such car. It comes again once it has driven by.</summary>
    public bool IsOnlyOne { get; init; }

    /// <summary>The car comes out of nowhere, and goes back there.</summary>
    public bool Warps { get; init; }

    /// <summary>The car drives through water, which stops it dead at the end of each road.</summary>
    public bool Wades { get; init; }

    /// <summary>Set for a car that is always driven by the same person.</summary>
    public VisitorKind? Driver { get; init; }
    public Template<TrafficCar> Template { get; }

    /// <summary>Metres per second, and metres per second squared.</summary>
    public float TopSpeed { get; init; } = 12.5f;
    public float Acceleration { get; init; } = 18;

    /// <summary>Metres from the middle to the bumpers, and from door to door.</summary>
    public float Front => _measures.Value.Front;
    public float Back => _measures.Value.Back;
    public float Width => _measures.Value.Width;
    public float Height => _measures.Value.Height;

    /// <summary>Metres from the middle to the farthest corner, without a trailer.</summary>
    public float Reach => _measures.Value.Reach;
    public float FrontOffset => Front - Inside;
    public float BackOffset => Back - Inside;

    /// <summary>Seconds that the driver takes to get out or in.</summary>
    public float ExitAnimationTime { get; init; } = .35f;

    /// <summary>Seconds that the car stays after it was served.</summary>
    public float AfterServingDelay { get; init; } = .4f;

    /// <summary>The colours that the car comes in; all if there are none.</summary>
    public IReadOnlyList<CarSubtype> Colors { get; init; } = [];

    /// <summary>Set for a car that always goes to one business, counted in the order in which they open, and to one place there.</summary>
    public (int Building, int Station)? FixedPath { get; init; }

    /// <summary>Businesses that the car never visits.</summary>
    public IReadOnlyList<StationType> StationTypesBlackList { get; init; } = [];

    /// <summary>Too tall for the brushes of the car wash.</summary>
    public bool IsTooTallForTheWash { get; init; }

    /// <summary>The car is seen only on levels with one of these; on all levels if there are none.</summary>
    public IReadOnlySet<StationType> StationTypesRequired { get; init; } = new HashSet<StationType>();

    /// <summary>Metres from the side of such a car to a point of the ground; negative within it.</summary>
    public float Distance(Vector3 middle, Quaternion rotation, Vector3 point)
    {
        const float round = .35f;
        var offset = Vector3.Transform(point - middle, Quaternion.Inverse(rotation));
        var beyond = new Vector2(Math.Abs(offset.X) - Width / 2, Math.Max(offset.Z - Coupling, -offset.Z - Front)) + new Vector2(round);
        return Vector2.Max(beyond, default).Length() + Math.Min(0, Math.Max(beyond.X, beyond.Y)) - round;
    }

    /// <summary>The step to the side that somebody at a point has to take to have so much room.</summary>
    public Vector3 Push(Vector3 middle, Quaternion rotation, Vector3 point, float room)
    {
        var right = Vector3.Transform(Vector3.UnitX, rotation) with { Y = 0 };
        return right * (Math.Max(0, room - Distance(middle, rotation, point)) * MathF.Sign(Vector3.Dot(point - middle, right)));
    }

    /// <summary>Builds the model before the car comes.</summary>
    public void Prepare() => _ = _measures.Value;

    public bool CanMoveTo(StationType type) => !StationTypesBlackList.Contains(type) && !(IsTooTallForTheWash && type == StationType.CarWash);
    public bool HasRequiredStation(StationType type) => StationTypesRequired.Count == 0 || StationTypesRequired.Contains(type);

    sealed record Measures(float Front, float Coupling, float Back, float Width, float Height, float Reach);
}
