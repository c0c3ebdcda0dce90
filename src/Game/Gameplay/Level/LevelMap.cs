using System.Numerics;

namespace Game;

/// <summary>A level seen from above: where the road runs, where the lots lie and where there is room for the wilderness.</summary>
public sealed class LevelMap
{
    /// <summary>A level is never shorter, so that land and landmarks fill the view from the first day.</summary>
    const int LeastRows = 4;

    /// <summary>From the last lots to where the road leaves the level.</summary>
    const float NorthernWay = 48, SouthernWay = 46;

    /// <summary>How the road bends aside in the north, into its tunnel: metres aside and metres north of the lots.</summary>
    static readonly (float Aside, float Away)[] Bend = [(38, 66), (30.5f, 58), (23, 50), (16, 42), (9.7f, 34), (5.1f, 27), (2.1f, 20), (.5f, 13),
        (0, 6)];

    /// <summary>Metres that the middle of the road needs to turn, so that two trucks can pass.</summary>
    const float LeastRadius = 9;

    /// <summary>Metres beside a track where nothing grows.</summary>
    const float BesideTrack = 5;

    /// <summary>Where the beach ends, if the plan says so.</summary>
    readonly RoadCourse? _shore;

    readonly Dictionary<(RoadSide, int Row), Site> _places;

    public LevelMap(LevelPlan plan)
    {
        Plan = plan;
        _shore = plan.Shore.Count > 0 ? new(plan.Shore) : null;
        var rows = Math.Max(LeastRows, plan.Plots.Max(plot => plot.Row) + 1);
        NorthernLots = Site.RowZ(RoadSide.West, rows - 1) - Lot.Back;
        SouthernLots = Site.RowZ(RoadSide.East, 0) + Lot.Front;
        (North, South) = (NorthernLots - NorthernWay, SouthernLots + SouthernWay);

        Aside = plan.Coast == RoadSide.East ? -1 : 1;
        Road = new(plan.Gate is null ? IntoTheTunnel(plan.Course) : plan.Course) { Island = plan.Island };
        for (var z = North; z < South; z++)
            if (Road.Radius(z) < LeastRadius)
                throw new ArgumentException($"The road of {plan.Id} bends too sharply at {z}");
        Sites = [.. plan.Plots.Select(Place)];
        Plain = Sites.Any(site => site.Plot.Activity != ActivityKind.None) ? 36 : 21;
        foreach (var site in Sites)
            if (Sites.Any(other => other != site && other.Plot.Side == site.Plot.Side && Overlap(site, other)))
                throw new ArgumentException($"The {site.Plot.Business} of {plan.Id} has no room");
        _places = Sites.ToDictionary(site => (site.Plot.Side, site.Plot.Row));
        Anchors = new(this);
    }

    public LevelPlan Plan { get; }
    public RoadCourse Road { get; }

    /// <summary>In the order of the plan.</summary>
    public IReadOnlyList<Site> Sites { get; }

    public Anchors Anchors { get; }

    /// <summary>The ends of the level, and of the part of it that can have lots. Further south is higher.</summary>
    public float North { get; }
    public float NorthernLots { get; }
    public float SouthernLots { get; }
    public float South { get; }

    /// <summary>Where the road begins. It ends with the level in the south.</summary>
    public float RoadNorth => Plan.Gate?.End ?? North;

    /// <summary>The corners of the place's landmark, if it stands there.</summary>
    public IReadOnlyList<Vector3> Landmark => Plan.AllSights.FirstOrDefault(sight => sight.Prop.Name == Plan.Emblem?.Name) is { } sight
        ? [.. new Vector3[] { new(-sight.Room, 0, 0), new(sight.Room, 0, 0), new(0, 6, 0) }.Select(corner => sight.PlaceOn(this) + corner)]
        : [];

    /// <summary>The middle of the strip of land south of the first lots. More strips lie between the rows.</summary>
    public float EasternGap => Gap(RoadSide.East);
    public float WesternGap => Gap(RoadSide.West);

    /// <summary>Where along the road its lamps stand, on the eastern side. A bridge has towers instead.</summary>
    public IEnumerable<float> Lamps
    {
        get
        {
            for (var z = Site.RowZ(RoadSide.East, 0) + Site.Furniture; z > (Plan.Gate?.Landmark.Z ?? North + Site.Row); z -= Site.Row)
                if (BeyondLand(Road.X(z), z) < -4)
                    yield return z;
        }
    }

    /// <summary>Metres from the road up to which the land is flat.</summary>
    public float Plain { get; }

    /// <summary>The side to which the road leaves in the north: 1 for east.</summary>
    public int Aside { get; }

    /// <summary>1 where the cars on this side of the road drive south, -1 where they drive north. They keep to the right, unless the road is one-way.</summary>
    public int GetFlow(RoadSide side) => Plan.Gate is null ? -(int)side : 1;

    /// <summary>The lot on which a point lies, or beside or before which, up to some metres away.</summary>
    public Site? FindLot(Vector3 point, float around) => FindLot(RoadSide.West, point, around) ?? FindLot(RoadSide.East, point, around);

    /// <summary>Metres from the road's middle, whichever side. An island counts as road.</summary>
    public float FromRoad(float x, float z) => Math.Max(0, MathF.Abs(x - Road.X(z)) - Road.Aside(1, z));

    /// <summary>The middle of a straight piece of ground that keeps its distance from the road, so that no bend cuts into it.</summary>
    /// <param name="reach">Metres from its middle to its northern and southern end.</param>
    public Vector3 Beside(RoadSide side, float distance, float z, int reach) =>
        new(Enumerable.Range(-reach, 2 * reach + 1).Max(step => Road.At(distance * (int)side, z + step).X * (int)side) * (int)side, 0, z);

    /// <summary>Where the beach ends, on a level with a coast.</summary>
    public float ShoreX(float z) => Road.X(z) + (int)Plan.Coast!.Value
        * (_shore is null ? 20.5f + MathF.Sin(z * .11f) * 1.3f + MathF.Sin(z * .043f + 1) * 1.6f : _shore.X(z) + MathF.Sin(z * .5f) * .35f);

    /// <summary>Metres out at sea; negative on land.</summary>
    public float Offshore(float x, float z) => Plan.Coast is { } side ? (x - ShoreX(z)) * (int)side : float.NegativeInfinity;

    /// <summary>Metres beyond the edge of the land, be it at the sea or at a gorge; negative on land.</summary>
    public float BeyondLand(float x, float z) => MathF.Max(Offshore(x, z), Plan.Gorge?.Inside(x, z) ?? float.NegativeInfinity);

    /// <summary>Whether a thing of some size stands on open land, and clear of the anchors too.</summary>
    public bool IsFree(float x, float z, float radius) => IsOpenLand(x, z, radius) && !Anchors.Need(new(x, 0, z), radius);

    /// <summary>Whether a thing of some size stands clear of road, lots and sights.</summary>
    public bool IsOpenLand(float x, float z, float radius)
    {
        if (FromRoad(x, z) < RoadCourse.HalfWidth + .8f + radius || BeyondLand(x, z) > -1 - radius)
            return false;
        foreach (var site in Sites)
        {
            var center = site.Center;
            if (MathF.Abs(x - center.X) < Lot.Width / 2 + .3f + radius && z > center.Z - Lot.Back - .3f - radius
                && z < center.Z + Lot.Front + .3f + radius)
                return false;
            if (site.Track.Any(
                path => Enumerable.Range(0, (int)path.Length).Any(metre =>
                    Vector3.Distance(path.PointAt(metre), new(x, 0, z)) < BesideTrack + radius)))
                return false;
        }
        return Plan.AllSights
            .Select(sight => new Clearing(sight.East, sight.Z, sight.Room)).Concat(Plan.Wilds.Clearings)
            .All(clearing => Vector2.Distance(new(x, z), new(Road.X(clearing.Z) + clearing.East, clearing.Z)) > clearing.Radius + radius);
    }

    /// <summary>Whether the ways in and out of two lots on one side of the road would cross.</summary>
    static bool Overlap(Site a, Site b) => Reaches(a, b) && Reaches(b, a);

    static bool Reaches(Site from, Site to) => (from.Center.Z + from.Exit - to.Center.Z - to.Entry) * from.Flow > -Lot.Front;

    Site? FindLot(RoadSide side, Vector3 point, float around) =>
        _places.TryGetValue((side, (int)MathF.Ceiling((Site.RowZ(side, 0) - Lot.Back - point.Z) / Site.Row)), out var site)
            && MathF.Abs(point.X - site.Center.X) < Lot.Width / 2 + around && point.Z < site.Center.Z + Lot.Front + around ? site : null;

    IEnumerable<RoadPoint> IntoTheTunnel(IReadOnlyList<RoadPoint> points)
    {
        var course = new RoadCourse(points);
        return
        [
            .. Bend.Select(bend => new RoadPoint(course.X(NorthernLots - bend.Away) + bend.Aside * Aside, NorthernLots - bend.Away)),
            .. points.SkipWhile(point => point.Z < NorthernLots + 2),
        ];
    }

    static float Gap(RoadSide side) => Site.RowZ(side, 0) + (Lot.Front + Site.Row - Lot.Back) / 2;

    Site Place(Plot plot, int number) =>
        new(plot, number, Beside(plot.Side, 10.95f, Site.RowZ(plot.Side, plot.Row), 8), GetFlow(plot.Side))
        {
            Section = number * Plan.Sections / Plan.Plots.Count,
        };
}
