using System.Numerics;

namespace Game;

/// <summary>
/// The road beside a lot, as the cars of a scene take it. Places are metres east of its middle, and south of the middle of the lot,
/// wherever the road bends.
/// </summary>
public sealed class SceneRoad(Level level, Vector3 lot)
{
    const float Height = .06f;

    /// <summary>Metres on which a car comes out of its lane, and back into it.</summary>
    const float Turning = 9;

    readonly RoadCourse _road = level.Map.Road;
    readonly IReadOnlyList<LevelRoad> _surfaces = level.Roads;
    readonly BuildingView[] _lots = [.. level.Node.All<BuildingView>()];

    /// <summary>Whether a car raises no dust there. Beside the road, it does on lots that are still for sale, where only scenes send cars.</summary>
    public bool Covers(Vector3 place) => MathF.Abs(place.X - _road.X(place.Z)) < RoadCourse.HalfWidth
        || _lots.MinBy(lot => Vector3.DistanceSquared(lot.Site.Center, place)) is null or { Look: not BuildingLook.Empty, Node.ActiveSelf: true }
            && _surfaces.Any(surface => surface.Active && surface.Covers(place));

    public Vector3 At(float east, float south) => _road.At(east, Z(south), Height);

    public Pose Mark(float east, float south, float lookEast, float lookSouth) => Pose.Facing(At(east, south), At(lookEast, lookSouth));

    /// <param name="heading">Degrees clockwise from north.</param>
    public Pose Parked(float east, float south, float heading) => new(At(east, south), Rotations.Yaw(heading));

    /// <summary>Where a car stops at the kerb: one that goes south for 1, or north for -1.</summary>
    public Pose Kerb(float south, int flow)
    {
        var place = At(-(RoadCourse.HalfWidth - 1.1f) * flow, south);
        return Pose.Facing(place, place + Direction(south, 0, flow));
    }

    /// <summary>The way down the lane, and out of it on the last metres.</summary>
    /// <param name="from">Metres to the south at which the car sets off; below 0 it comes from the north.</param>
    /// <param name="lane">Metres east of the road's middle. Null: the lane of the car's direction.</param>
    public BezierPath WayTo(Pose stop, float from, float? lane = null)
    {
        var to = South(stop.Position);
        var flow = MathF.Sign(to - from);
        var (east, turn) = (lane ?? Lane(flow), to - Math.Min(Turning, Math.Abs(to - from) / 2) * flow);
        return new PathPen(At(east, from), Direction(from, east, flow)).Along(_road, east, Z(from), Z(turn), Height).To(stop.Position, stop.Forward).Done();
    }

    /// <summary>The way into the lane that leads there, and off. A car that looks the other way turns first.</summary>
    /// <param name="by">Places on the way to the lane, for a car that has to go around somebody.</param>
    public BezierPath WayFrom(Pose start, float to, params (float East, float South)[] by)
    {
        var from = South(start.Position);
        var flow = MathF.Sign(to - from);
        var (lane, pen) = (Lane(flow), new PathPen(start.Position, start.Forward));
        if (start.Forward.Z * flow < -.3f)
        {
            // The car turns in a wide bend over the other lane.
            var side = MathF.Sign(lane);
            pen.To(At(side * .4f, from - 3 * flow), Vector3.UnitX * side);
            from -= 3 * flow;
        }
        foreach (var (east, south) in by)
            pen.To(At(east, from = south), Direction(south, east, flow));
        var join = from + Turning * flow;
        return pen.To(At(lane, join), Direction(join, lane, flow)).Along(_road, lane, Z(join), Z(to), Height).Done();
    }

    static float Lane(float flow) => -RoadCourse.Lane * flow;

    Vector3 Direction(float south, float east, float flow) => _road.Direction(Z(south), east) * flow;

    float South(Vector3 place) => place.Z - lot.Z;
    float Z(float south) => lot.Z + south;
}
