namespace Game;

/// <summary>Finds the next car that is in the way.</summary>
static class TrafficCollisionHelper
{
    /// <summary>How far behind a fork a car has to be before those on the other branch can pass behind it.</summary>
    const float Junction = 7.5f;

    /// <summary>A car that stands at the end of a side branch is out of the way.</summary>
    const float Aside = .3f;

    /// <summary>The car ahead, if there is one in reach, and the distance to its rear from the middle of this one.</summary>
    public static (TrafficCar? Car, float Distance) FindAhead(TrafficCar car, float reach)
    {
        var found = new Nearest();
        var legs = car.CurrentRoad;
        // From the middle of this car to the start of the leg that is looked at, and to its end.
        var (start, end) = (car.PathStart - car.CurrentTravelledRoadDistance, 0f);
        for (var i = car.ParameterIndex; i < legs.Count && start < reach; i++, start = end)
        {
            var node = legs[i].Node!;
            end = start + node.Length;
            foreach (var other in node.Cars)
                if (other != car && (i > car.ParameterIndex || IsAhead(node, car, other)))
                    found.Take(other, start + other.CurrentTravelledPathDistance);
            if (found.Car is not null)
                return (found.Car, found.Distance);

            if (i == legs.Count - 1)
                LookBeyond(node, car, end, 0, ref found);
            else
                foreach (var branch in node.NextNodes)
                    if (branch != legs[i + 1].Node)
                        foreach (var other in branch.Cars)
                            if (other != car && other.CurrentTravelledPathDistance < Math.Min(branch.Length - Aside, Junction))
                                found.Take(other, end + other.CurrentTravelledPathDistance);
            if (found.Car is not null)
                return (found.Car, found.Distance);
        }
        return default;
    }

    /// <summary>Of two cars exactly level, the one that came first is ahead.</summary>
    static bool IsAhead(GraphNode node, TrafficCar car, TrafficCar other)
    {
        var lead = other.CurrentTravelledPathDistance - car.CurrentTravelledPathDistance;
        return lead > 0 || lead == 0 && node.Cars.IndexOf(other) < node.Cars.IndexOf(car);
    }

    /// <summary>Past the end of the road, only a car that reaches into the place where this one will stop is in the way.</summary>
    static void LookBeyond(GraphNode node, TrafficCar car, float end, float passed, ref Nearest found)
    {
        foreach (var next in node.NextNodes)
        {
            foreach (var other in next.Cars)
                if (other != car && passed + other.CurrentTravelledPathDistance < car.FrontOffset + other.BackOffset)
                    found.Take(other, end + passed + other.CurrentTravelledPathDistance);
            if (passed + next.Length < car.FrontOffset)
                LookBeyond(next, car, end, passed + next.Length, ref found);
        }
    }

    ref struct Nearest
    {
        public TrafficCar? Car;
        public float Distance;

        public void Take(TrafficCar car, float distance)
        {
            distance -= car.BackOffset;
            if (Car is null || distance < Distance)
                (Car, Distance) = (car, distance);
        }
    }
}
