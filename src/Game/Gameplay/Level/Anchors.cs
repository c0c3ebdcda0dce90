using System.Numerics;

namespace Game;

/// <summary>
/// Where stories, guests and events find room on a level. All of it follows from the road and the first lot, so every plan
/// has it, and nothing grows there.
/// </summary>
public sealed class Anchors
{
    /// <summary>The open ground south of the first lot: metres across the road's direction, and along it.</summary>
    public const int StageWidth = 12, StageLength = 20;

    /// <summary>Metres around a single thing's anchor that stay clear.</summary>
    const float Room = 1.2f;

    const float Shoulder = 4.5f, UfoHeight = 14;

    readonly LevelMap _map;
    readonly Site _first;

    internal Anchors(LevelMap map)
    {
        (_map, _first) = (map, map.Sites[0]);
        Stage = map.Beside(_first.Plot.Side, 5.5f + StageWidth / 2, _first.Center.Z + Lot.Front + .5f + StageLength / 2, StageLength / 2);
    }

    /// <summary>The middle of that open ground.</summary>
    public Vector3 Stage { get; }

    /// <summary>Where a pumpkin or a fir tree stands, across the road from the stage.</summary>
    public Pose Seasonal => Roadside(-6.2f, Stage.Z + 1);

    /// <summary>Where a speed camera stands. It watches the road beside it.</summary>
    public Pose FlashTrap => Roadside(-Shoulder, Stage.Z - 4);

    /// <summary>Where a flying saucer hovers and takes cars in.</summary>
    public Vector3 UfoIntake => _map.Road.At(0, _first.Center.Z - Lot.Back, UfoHeight);

    /// <summary>The way on which the saucer comes, from out of sight in the west.</summary>
    public BezierPath UfoFlightIn => new PathPen(UfoIntake + new Vector3(-80, 16, 20), Vector3.UnitX).To(UfoIntake, new(1, 0, -.5f)).Done();

    public BezierPath UfoFlightOut => new PathPen(UfoIntake, new(1, 0, -.5f)).To(UfoIntake + new Vector3(80, 30, -20), Vector3.UnitX).Done();

    /// <summary>The ground under the saucer, for a camera to look at.</summary>
    public Vector3 UfoZoomPoint => UfoIntake with { Y = 0 };

    /// <summary>Where the saucer takes the cars that have left a lot.</summary>
    public Vector3 UfoStealPoint(Site site) => OnLane(site.Plot.Side, site.Center.Z + site.Exit + 6 * site.Flow);

    /// <summary>Where it takes the cars that only drive by.</summary>
    public Vector3 UfoStealPoint(RoadSide lane) => OnLane(lane, UfoIntake.Z);

    /// <summary>Where an investor waits, by the road beside a house: farther south the quests would hide him.</summary>
    public Pose Investor(Site site) => site == _first && _map.Plan.Investor is { } place
        ? Roadside(-place.X * _first.ToRoad, place.Z)
        : Roadside(Shoulder * site.ToRoad * _first.ToRoad, site.Center.Z - Lot.Back + 2);

    /// <summary>Whether a thing of some size would stand on the stage or on an anchor.</summary>
    internal bool Need(Vector3 place, float radius) =>
        MathF.Abs(place.X - Stage.X) < StageWidth / 2 + radius && MathF.Abs(place.Z - Stage.Z) < StageLength / 2 + radius
        || _map.Sites.Take(2).Select(Investor).Append(Seasonal).Append(FlashTrap).Any(mark => Vector3.Distance(mark.Position, place) < Room + radius);

    /// <summary>A place beside the road, looking south and a little at the road.</summary>
    /// <param name="away">Metres from the road's middle, on the side of the first lot.</param>
    Pose Roadside(float away, float z)
    {
        var east = -away * _first.ToRoad;
        return new(new(_map.Road.X(z) + east, 0, z), Rotations.Yaw(180 + Math.Sign(east) * 25));
    }

    Vector3 OnLane(RoadSide side, float z) => _map.Road.At(RoadCourse.Lane * (int)side, z);
}
