using System.Numerics;

namespace Game;

/// <summary>Where a car will be in the next moments if nothing stops it, so that people can tell whether they get across before it or behind it.</summary>
sealed class Forecast
{
    /// <summary>
    /// The first step of the forecast: metres, or seconds for a slow car. The steps grow, to double after so many of them, for people have
    /// to see a fast car that comes from behind the house before they set foot on its way.
    /// </summary>
    const float Step = .3f, Moment = .05f;
    const int Steps = 48, Twice = 24;

    /// <summary>Steps of the forecast, about a second, for a car that can't drive on: people walk up to it before they wait.</summary>
    const int Near = 16;

    /// <summary>Seconds before a car comes at which a worker makes room for it.</summary>
    const float Reaction = .15f;

    readonly Place[] _places = new Place[Steps];
    CarKind _kind;
    int _steps;

    /// <param name="from">Where on the road the car is; negative before its start.</param>
    /// <param name="stops">Whether it stops at the end of the road.</param>
    /// <param name="halts">Whether the car can't drive on at present.</param>
    public void Look(TrafficCar car, IReadOnlyList<TravelPathParameter> road, float from, bool stops, bool halts = false)
    {
        (_kind, _steps) = (car.Kind, halts ? Near : Steps);
        var (time, speed, leg, start, length) = (0f, car.CurrentSpeed, 0, 0f, 0f);
        for (var i = 0; stops && i < road.Count; i++)
            length += road[i].Path.Length;
        for (var i = 0; i < _steps; i++)
        {
            for (; leg + 1 < road.Count && from - start > road[leg].Path.Length; leg++)
                start += road[leg].Path.Length;
            _places[i] = new(time, road[leg], from - start, road[leg].Path.PointAt(from - start));
            var step = (speed * Moment > Step ? Step / speed : Moment) * (1 + (float)i / Twice);
            speed = halts ? 0 : Math.Min(speed + car.Acceleration * step, car.TopSpeed);
            if (stops)
                speed = Math.Min(speed, MathF.Sqrt(2 * car.Acceleration * Math.Max(0, length - from)));
            (time, from) = (time + step, from + speed * step);
        }
    }

    /// <summary>How close the car comes to somebody who goes on or stands; negative when it touches him.</summary>
    /// <param name="most">The largest distance of interest; a car farther away counts as that far.</param>
    public float Distance(NavAgent walker, bool goesOn, float most)
    {
        var start = walker.Transform.Position;
        for (var i = 0; i < _steps; i++)
        {
            ref var place = ref _places[i];
            var walked = goesOn ? walker.WalksIn(place.Time) : 0;
            var reach = _kind.Reach + most + walked;
            if (Vector3.DistanceSquared(place.Middle, start) < reach * reach)
                most = Math.Min(most, _kind.Distance(place.Middle, place.Rotation, goesOn ? walker.Ahead(walked) : start));
        }
        return most;
    }

    /// <summary>The step to the side that somebody has to take soon to have so much room.</summary>
    public Vector3 Push(Vector3 point, float room)
    {
        var (push, reach) = (Vector3.Zero, _kind.Reach + room);
        for (var i = 0; i < _steps && _places[i].Time < Reaction; i++)
            if (Vector3.DistanceSquared(_places[i].Middle, point) < reach * reach
                && _kind.Push(_places[i].Middle, _places[i].Rotation, point, room) is var step && step.LengthSquared() > push.LengthSquared())
                push = step;
        return push;
    }

    /// <summary>Where somebody has so much room while the car passes: a place to the side, as if the car had pushed him there.</summary>
    public Vector3 Beside(Vector3 point, float room)
    {
        var reach = _kind.Reach + room;
        for (var i = 0; i < _steps; i++)
            if (Vector3.DistanceSquared(_places[i].Middle, point) < reach * reach)
                point += _kind.Push(_places[i].Middle, _places[i].Rotation, point, room);
        return point;
    }

    struct Place(float time, TravelPathParameter leg, float distance, Vector3 middle)
    {
        Quaternion? _rotation;

        public readonly float Time => time;
        public readonly Vector3 Middle => middle;

        /// <summary>Worked out only when somebody is near enough to need it.</summary>
        public Quaternion Rotation => _rotation ??= leg.Path.RotationAt(distance, backwards: leg.Backwards);
    }
}
