using System.Numerics;

namespace Game;

/// <summary>A plot on the ground: its place and the ways of cars and people through it.</summary>
/// <param name="flow">1 where the cars beside it drive south, -1 where they drive north.</param>
public sealed class Site(Plot plot, int number, Vector3 center, int flow)
{
    /// <summary>Metres between the middles of neighbouring lots.</summary>
    public const float Row = 17;

    /// <summary>Metres from the middle of a lot to where signs and lamps stand at the road. No car turns there, between the way in and the way out.</summary>
    public const float Furniture = Parking.Middle + 1;

    /// <summary>Metres from the middle of a lot to where its track runs across the neighbouring one.</summary>
    const float TrackRow = 15;

    /// <summary>Metres from the driveway back to where cars take a run for a jump: so near that the track of another lot still ends before it.</summary>
    const float RunUp = 10.3f;

    public Plot Plot => plot;

    /// <summary>Its place in the order in which the businesses open.</summary>
    public int Number => number;

    /// <summary>The middle of the lot.</summary>
    public Vector3 Center => center;

    /// <summary>Where a camera looks to show the lot with the road, and not with the desert behind it.</summary>
    public Vector3 Roadside => At(Lot.Width / 2 + 2, 0, 0);

    /// <summary>The road section that it belongs to.</summary>
    public int Section { get; init; }

    /// <summary>The way from the spawn point to the driveway, where one car can wait without being in anybody's way.</summary>
    public IReadOnlyList<TravelPathParameter> Queue { get; internal set; } = [];

    /// <summary>The places where cars are served, in the order in which they open.</summary>
    public IReadOnlyList<Spot> Spots { get; internal set; } = [];

    public BuildingModel Model { get; } = plot.Model ?? Business.Model(plot.Business.Type);
    public Parking Parking => Model.Parking;

    /// <summary>The driveway by which cars come in, and the one by which they leave.</summary>
    public float WayIn => flow > 0 ? Parking.North : Parking.South;
    public float WayOut => flow > 0 ? Parking.South : Parking.North;

    /// <summary>Where cars leave the road and where they join it again: at the driveways, unless a track leads around.</summary>
    public float Entry => Plot.Activity == ActivityKind.Jump ? WayIn - RunUp * Flow : WayIn;
    public float Exit => Plot.Activity > ActivityKind.Jump ? TrackRow * Flow : WayOut;

    /// <summary>The ways of its track, if it has one.</summary>
    public IReadOnlyList<BezierPath> Track { get; internal set; } = [];

    /// <summary>1 where the road lies to the east.</summary>
    public int ToRoad => -(int)plot.Side;

    /// <summary>1 where the cars beside the lot drive south.</summary>
    public int Flow => flow;

    /// <summary>Which side of a car at its place is away from the road: 1 for the right one.</summary>
    public int Kerb => ToRoad * Flow;

    /// <summary>A point of the lot, measured from its middle towards the road and to the south.</summary>
    public Vector3 At(float x, float z, float y = Lot.Floor) => center + new Vector3(x * ToRoad, y, z);

    /// <summary>The middle of the southernmost lots, which lie a little deeper on the east side.</summary>
    public static float RowZ(RoadSide side, int row) => (side == RoadSide.West ? 12 : 13.5f) - row * Row;
}

/// <summary>A place where one car at a time is served.</summary>
/// <param name="Car">Where the middle of the car stands.</param>
/// <param name="ChillPoint">Where the worker rests.</param>
public sealed record Spot(
    IReadOnlyList<TravelPathParameter> ToStation, IReadOnlyList<TravelPathParameter> FromStation,
    Vector3 Car, Vector3 ChillPoint)
{
    /// <summary>The run-up to a jump, before the way to the place; or the track, before the way off the level.</summary>
    public IReadOnlyList<TravelPathParameter> ToActivity { get; init; } = [];
}
