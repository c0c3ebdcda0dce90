namespace Game;

/// <summary>Moves cars along their roads: as fast as they can, but never into the car ahead or a section that is taken.</summary>
public sealed class CarAccelerationHelper(CarsPathService paths)
{
    /// <summary>How far a car may run past the end of its road, so that it surely gets there.</summary>
    const float SmallAdditionalValue = .1f;

    /// <summary>From the middle to the front bumper of the cars that the roads are drawn for. Longer ones stop earlier.</summary>
    const float UsualFront = 2.5f;

    enum BrakeMode { Instant, Smooth }

    public MotionData CalculateMotionData(TrafficCar car, float deltaTime)
    {
        var left = car.CurrentRoadLength + SmallAdditionalValue - car.CurrentTravelledRoadDistance;
        if (car.ForceStopped || left <= 0 || IsBlocked(car, car.CurrentParameter!))
            return default;

        var speed = Math.Min(car.CurrentSpeed + car.Acceleration * deltaTime, car.TopSpeed);
        var step = speed * deltaTime;
        var stopping = car.GetStoppingDistance(car.CurrentSpeed);
        var mode = step > stopping ? BrakeMode.Instant : BrakeMode.Smooth;
        var look = Math.Min(Math.Max(step, stopping), left);
        var room = TrafficCollisionHelper.FindRoom(car, look);
        if (room <= 0)
            return default;

        // From the middle of the car to the end of the leg that is looked at.
        var legEnd = car.PathEnd - car.CurrentTravelledRoadDistance;
        for (var i = car.ParameterIndex; ; i++)
        {
            var isLast = i + 1 == car.CurrentRoad.Count;
            var stop = isLast ? legEnd : legEnd - Math.Max(0, car.Kind.Front - UsualFront);
            if (room <= look && room < stop)
                return Brake(car, room, mode, deltaTime);
            if (look < stop)
                return new(speed, Math.Min(step, left));
            if (isLast)
                return Brake(car, Math.Min(room, left), mode, deltaTime);
            if (IsBlocked(car, car.CurrentRoad[i + 1]))
                return Brake(car, Math.Min(room, stop), mode, deltaTime);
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
        if (leg.Semaphore != current?.Semaphore)
            leg.Semaphore?.TryRelease(car);
        if (!leg.SlaveBarrier && leg.Barrier != current?.Barrier)
            leg.Barrier?.RemoveCarFromBarrier(car);
    }

    /// <summary>Whether the leg is closed to the car. To ask is to queue for its section, or to close the barrier to others.</summary>
    static bool IsBlocked(TrafficCar car, TravelPathParameter leg)
    {
        if (leg.Semaphore is { } semaphore)
        {
            semaphore.TryAddCarToQueue(car);
            if (semaphore.IsOccupiedNotBy(car))
                return true;
        }
        if (leg.Barrier is not { } barrier)
            return false;
        if (leg.SlaveBarrier)
            return barrier.IsClosed;
        barrier.AddCarToBarrier(car);
        return false;
    }

    static MotionData Brake(TrafficCar car, float distance, BrakeMode mode, float deltaTime)
    {
        if (mode == BrakeMode.Instant)
            return new(0, distance);
        if (distance <= 0)
            return default;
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
