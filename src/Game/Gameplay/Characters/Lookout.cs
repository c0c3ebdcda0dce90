using System.Numerics;

namespace Game;

/// <summary>
/// People and cars on a lot look out for each other: nobody steps before a car that drives, and no car drives on while somebody
/// crosses its way.
/// </summary>
public sealed class Lookout(Infos infos)
{
    /// <summary>Metres of its road that a car needs for itself. They are quick.</summary>
    const float Reach = 12;

    /// <summary>What people keep between a car and themselves, and what its driver does beside and behind them.</summary>
    const float Beside = .25f, Close = .05f, Behind = .6f;

    const float Step = .6f;

    /// <summary>Whoever is in the way of a car already had better go on.</summary>
    public bool MayStep(Vector3 from, Vector3 to)
    {
        var cars = infos.All<TrafficCar>();
        for (var i = 0; i < cars.Count; i++)
            if (cars[i] is { CarMotionType: CarMotionType.Moving } car && (car.CurrentSpeed > 0 ? Reach : 0) is var reach
                && Find(car, to, Beside, -car.Kind.Back, reach) is not null && Find(car, from, Beside, -car.Kind.Back, reach) is null)
                return false;
        return true;
    }

    /// <summary>The metres that a car can drive before it comes to somebody who walks there.</summary>
    internal Room FindRoom(TrafficCar car, float look)
    {
        var room = float.PositiveInfinity;
        if (car.CurrentRoadType is TrafficRoadType.ToStation or TrafficRoadType.FromStation && !car.IsBackOnLane)
            foreach (var person in infos.All<CharacterInfo>())
                if (person.IsOnTheMove && Find(car, person.Transform.Position, Close, 0, Behind + look) is { } distance)
                    room = Math.Min(room, Math.Max(0, distance - car.Kind.Front - Behind));
        return new(room, room);
    }

    /// <summary>How far ahead of its middle a car comes to a point, if it does so between these distances.</summary>
    static float? Find(TrafficCar car, Vector3 point, float beside, float from, float to)
    {
        if (Distance(car.MovableTransform.Position, point) > Math.Max(-from, to + car.Kind.Front) + Step)
            return null;
        var (near, end) = (car.Kind.Width / 2 + beside, Math.Min(to, car.LeftRoadDistance) + car.Kind.Front);
        for (var ahead = from; ahead < end; ahead += Step)
            if (Distance(car.GetWorldTargetPose(car.CurrentTravelledRoadDistance + ahead).Position, point) < near)
                return ahead;
        return null;
    }

    static float Distance(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));
}
