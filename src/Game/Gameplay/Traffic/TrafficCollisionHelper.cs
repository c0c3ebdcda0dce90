namespace Game;

/// <summary>Tells how far a car can drive before it would come too close to another.</summary>
static class TrafficCollisionHelper
{
    /// <summary>Metres between the front of a car and the rear of the one ahead.</summary>
    const float CarInterval = 2;

    /// <summary>The share of the braking way of a moving car ahead that a driver counts on as free road.</summary>
    const float Trust = .8f;

    /// <summary>Metres before a fork at which cars wait.</summary>
    const float StopLine = .2f;

    /// <summary>Metres that the tail of a car swings back, towards those behind it, when it turns into a place.</summary>
    const float Swing = .5f;

    /// <summary>How far back from its middle a car can reach.</summary>
    const float LongestTail = 11;

    /// <summary>The free metres ahead, looked at as far as asked for; infinite if nobody is there.</summary>
    public static Room FindRoom(TrafficCar car, float reach) => LookBeside(car).Min(LookAhead(car, reach));

    /// <summary>The free metres past the end of the car's road, on the way that it takes from there.</summary>
    public static float FindRoomOn(TravelPathParameter way, TrafficCar car)
    {
        var (node, end, room) = (way.Node!, car.LeftRoadDistance, Room.Free);
        foreach (var other in node.Cars)
            room = room.Min(Behind(car, other, end));
        foreach (var branch in node.Siblings)
            foreach (var other in branch.Cars)
                if (other.CarMotionType == CarMotionType.Moving && other.CurrentTravelledPathDistance - other.Kind.Back < branch.Clearance)
                    room = room.Min(Behind(car, other, end));
        return room.Min(LookBeyond(node, car, end + node.Length, 0, mindsServed: true)).Soon - end;
    }

    static Room LookAhead(TrafficCar car, float reach)
    {
        var legs = car.CurrentRoad;
        reach += car.FrontOffset + CarInterval + LongestTail;
        // From the middle of this car to the start of the leg that is looked at, and to its end.
        var (start, end) = (car.PathStart - car.CurrentTravelledRoadDistance, 0f);
        var aside = Room.Free;
        // Where the car waits to join the lane, until it has driven on from there.
        var kerb = float.NegativeInfinity;
        for (var i = car.ParameterIndex; i < legs.Count && start < reach; i++, start = end)
        {
            var room = Room.Free;
            var node = legs[i].Node!;
            end = start + node.Length;
            if (legs[i].Joins is not null && i > car.ParameterIndex)
                kerb = car.GetStopBefore(start);
            var cameLater = false;
            foreach (var other in node.Cars)
            {
                if (other == car)
                {
                    cameLater = true;
                    continue;
                }
                var lead = start + other.CurrentTravelledPathDistance;
                // Of two cars exactly level, the one that came first is ahead.
                if (i == car.ParameterIndex && (lead < 0 || lead == 0 && cameLater))
                    continue;
                var behind = Behind(car, other, start);
                // The tail of somebody who passes the way out stops nobody before the kerb. One who came out of the same lot has it on the way out.
                if (behind.Now < kerb && legs[i].Joins is null && other.Station != car.Station)
                    behind = new(kerb, kerb);
                room = room.Min(behind);
                if (room.Now <= 0)
                    return default;
            }
            if (room != Room.Free)
                return room.Min(aside);

            if (i == legs.Count - 1)
                return LookBeyond(node, car, end, 0, mindsServed: car.CurrentRoadType != TrafficRoadType.Queue).Min(aside);
            // A tail on this car's own way can be nearer than the closed fork.
            foreach (var branch in node.NextNodes)
                if (branch != legs[i + 1].Node && branch.Clearance > 0)
                    aside = aside.Min(LookAside(branch, car, branch.Clearance, end, 0));
        }
        return aside;
    }

    /// <summary>The way to the place behind another car, which is on a path that starts some metres ahead.</summary>
    static Room Behind(TrafficCar car, TrafficCar other, float start)
    {
        var gap = start + other.CurrentTravelledPathDistance - other.BackOffset - car.FrontOffset - CarInterval;
        return new(gap, other.CarMotionType == CarMotionType.Moving ? gap + Trust * car.GetStoppingDistance(other.CurrentSpeed) : gap);
    }

    /// <summary>A car that came through the same fork before this one is still ahead until its tail is out of the way.</summary>
    static Room LookBeside(TrafficCar car)
    {
        var (room, passed) = (Room.Free, car.CurrentTravelledPathDistance);
        foreach (var branch in car.CurrentParameter!.Node!.Siblings)
            foreach (var other in branch.Cars)
                if (other.CarMotionType == CarMotionType.Moving && other.CurrentTravelledPathDistance > passed
                    && other.CurrentTravelledPathDistance - other.Kind.Back < branch.Clearance)
                    room = room.Min(Behind(car, other, -passed));
        return room;
    }

    /// <summary>
    /// A car that has turned into another way closes the fork until its tail is clear of it. One that has come to the end of its road there
    /// stands where it disturbs nobody, and drives on from there.
    /// </summary>
    static Room LookAside(GraphNode branch, TrafficCar car, float clearance, float fork, float passed)
    {
        var room = Room.Free;
        foreach (var other in branch.Cars)
            if (other.CarMotionType == CarMotionType.Moving && CameThrough(other) && passed + other.CurrentTravelledPathDistance - other.Kind.Back < clearance)
                room = room.Min(new(fork - StopLine, fork - StopLine)).Min(Behind(car, other, fork + passed));
        passed += branch.Length;
        if (passed < clearance + LongestTail)
            foreach (var next in branch.NextNodes)
                room = room.Min(LookAside(next, car, clearance, fork, passed));
        return room;

        // The fork is on the highway, or, where cars come to their places by a leap, on the lot.
        bool CameThrough(TrafficCar other) => car.CurrentRoadType == TrafficRoadType.ToStation
            ? other.CurrentRoadType == TrafficRoadType.ToStation
            : other.CurrentRoadType is TrafficRoadType.Queue or TrafficRoadType.FromStation;
    }

    /// <summary>Past the end of the road, only a moving car that reaches into the place where this one will stop is in the way.</summary>
    /// <param name="mindsServed">Whether cars that leave after their service count. They drive away from a car that still queues.</param>
    static Room LookBeyond(GraphNode node, TrafficCar car, float end, float passed, bool mindsServed)
    {
        var (room, swing) = (Room.Free, car.CurrentRoadType == TrafficRoadType.Queue ? Swing : 0);
        foreach (var next in node.NextNodes)
        {
            foreach (var other in next.Cars)
                if (other != car && other.CarMotionType == CarMotionType.Moving && (mindsServed || !other.HasServed)
                    && passed + other.CurrentTravelledPathDistance < car.Kind.Front + other.Kind.Back)
                {
                    var way = Behind(car, other, end + passed);
                    // The driver brakes for the tail that swings back, but doesn't freeze.
                    room = room.Min(way with { Soon = Math.Max(way.Now, way.Soon - swing) });
                }
            if (!next.EndsInLeap && passed + next.Length < car.Kind.Front + LongestTail)
                room = room.Min(LookBeyond(next, car, end, passed + next.Length, mindsServed));
        }
        return room;
    }
}
