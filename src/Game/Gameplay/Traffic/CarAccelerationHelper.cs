namespace Game;

/// <summary>Moves cars along their roads: as fast as they can, but never into the car ahead or a section that is taken.</summary>
public sealed class CarAccelerationHelper(CarsPathService paths)
{
    /// <summary>How far a car may run past the end of its road, so that it surely gets there.</summary>
    const float SmallAdditionalValue = .1f;

    /// <summary>Metres past the end of its road that a car aims for at most when it can drive on there.</summary>
    const float RunOut = 3;

    enum BrakeMode { Creep, Smooth }

    public MotionData CalculateMotionData(TrafficCar car, float deltaTime)
    {
        var left = car.CurrentRoadLength + SmallAdditionalValue - car.CurrentTravelledRoadDistance;
        if (car.ForceStopped || left <= 0 || IsBlocked(car, car.CurrentParameter!, 0))
            return default;

        var speed = Math.Min(car.CurrentSpeed + car.Acceleration * deltaTime, car.TopSpeed);
        // A car that wades stops at the end of each road.
        var runOut = !car.Kind.Wades && car.WayOn?.Invoke() is { } wayOn ? Math.Clamp(TrafficCollisionHelper.FindRoomOn(wayOn, car), 0, RunOut) : 0;
        // One frame more than it takes to stop: who only brakes when he must has gone too far by then.
        var look = Math.Min(speed * deltaTime + car.GetStoppingDistance(speed), left + runOut);
        var room = TrafficCollisionHelper.FindRoom(car, look);
        if (room.Now <= 0)
            return default;
        var motion = FindStop(car, room.Soon, look, left + runOut) is { } stop
            ? Brake(car, stop, speed * deltaTime > car.GetStoppingDistance(car.CurrentSpeed) ? BrakeMode.Creep : BrakeMode.Smooth, deltaTime)
            : new(speed, Math.Min(speed * deltaTime, left));
        if (motion.Speed > car.CurrentSpeed && !car.SetsOff())
            return default;
        return motion.DeltaDistance <= room.Now ? motion : new(Math.Min(motion.Speed, room.Now / deltaTime), room.Now);
    }

    /// <summary>The way to where the car has to stop, if that lies within its look: behind a car, before a closed leg, at the road's end.</summary>
    static float? FindStop(TrafficCar car, float room, float look, float left)
    {
        // From the middle of the car to the end of the leg that is looked at.
        var legEnd = car.PathEnd - car.CurrentTravelledRoadDistance;
        for (var i = car.ParameterIndex; ; i++)
        {
            var isLast = i + 1 == car.CurrentRoad.Count;
            var stop = isLast ? left - SmallAdditionalValue : car.GetStopBefore(legEnd);
            if (room <= look && room < stop)
                return room;
            if (look < stop)
                return null;
            if (isLast)
                return Math.Min(room, left);
            if (IsBlocked(car, car.CurrentRoad[i + 1], stop))
                return Math.Clamp(stop, 0, room);
            legEnd += car.CurrentRoad[i + 1].Path.Length;
        }
    }

    /// <summary>Keeps up with the legs that a car has left and entered.</summary>
    public void OnCarUpdatedPosition(TrafficCar car)
    {
        var index = GetPathIndex(car);
        if (index == car.ParameterIndex)
            return;
        var before = car.ParameterIndex;
        car.SetCurrentParameter(index);
        var current = car.CurrentParameter!;
        for (var i = before; i < index; i++)
            Release(car, car.CurrentRoad[i], current);
        current.Semaphore?.TryAddCarToQueue(car);
        current.Crosses?.Enter(car);
        if (!current.SlaveBarrier)
            current.Barrier?.AddCarToBarrier(car);
    }

    /// <summary>Frees all that a car holds at the end of its road, except its place: those behind it must go on seeing it.</summary>
    public void ReleaseRoad(TrafficCar car)
    {
        for (var i = 0; i < car.CurrentRoad.Count; i++)
            Release(car, car.CurrentRoad[i], null, keepsPlace: i == car.CurrentRoad.Count - 1);
    }

    void Release(TrafficCar car, TravelPathParameter leg, TravelPathParameter? current, bool keepsPlace = false)
    {
        if (!keepsPlace)
            paths.RemoveCarFrom(leg, car);
        (leg.Crosses ?? leg.Joins)?.Leave(car);
        if (leg.Semaphore != current?.Semaphore)
            leg.Semaphore?.TryRelease(car);
        if (!leg.SlaveBarrier && leg.Barrier != current?.Barrier)
            leg.Barrier?.RemoveCarFromBarrier(car);
    }

    /// <summary>Whether the leg is closed to the car. To ask is to queue for its section, or to close the barrier to others.</summary>
    /// <param name="distance">To where the car would wait.</param>
    static bool IsBlocked(TrafficCar car, TravelPathParameter leg, float distance)
    {
        if (leg.Semaphore is { } semaphore)
        {
            semaphore.TryAddCarToQueue(car);
            if (semaphore.IsOccupiedNotBy(car))
                return true;
        }
        if (leg.Crosses?.Stops(car, distance) == true || leg.Joins?.LetsIn(car) == false)
            return true;
        if (leg.Barrier is not { } barrier)
            return false;
        if (leg.SlaveBarrier)
            return barrier.IsClosed;
        barrier.AddCarToBarrier(car);
        return false;
    }

    static MotionData Brake(TrafficCar car, float distance, BrakeMode mode, float deltaTime)
    {
        if (distance <= 0)
            return default;
        if (mode == BrakeMode.Creep)
        {
            // As fast as it can still stop from. Where frames are long, it would hop to the end of its way otherwise.
            var (gain, way) = (car.Acceleration * deltaTime, 2 * car.Acceleration * distance);
            var creep = MathF.Sqrt(gain * gain + way) - gain;
            return new(Math.Min(creep, car.CurrentSpeed), creep * deltaTime);
        }
        var speed = car.CurrentSpeed - car.CurrentSpeed * car.CurrentSpeed / (2 * distance) * deltaTime;
        speed = Math.Clamp(speed, 0, car.TopSpeed);
        return new(speed, speed * deltaTime);
    }

    static int GetPathIndex(TrafficCar car)
    {
        var (index, end) = (car.ParameterIndex, car.PathEnd);
        while (car.CurrentTravelledRoadDistance >= end && index + 1 < car.CurrentRoad.Count)
            end += car.CurrentRoad[++index].Path.Length;
        return index;
    }
}
