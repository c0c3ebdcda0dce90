using System.Numerics;
using R3;

namespace Game;

// The road that the car drives, and its place on it.
partial class TrafficCar
{
    /// <summary>From the middle to the front bumper of the cars that the roads are drawn for.</summary>
    const float UsualFront = 2.5f;

    /// <summary>Metres that a car stops before a closed leg, so that it doesn't count as being on it.</summary>
    const float StopLine = .05f;

    readonly List<TravelPathParameter> _road = [];
    Vector3 _origin;
    float _speed;
    bool _setsOff;

    public IReadOnlyList<TravelPathParameter> CurrentRoad => _road;
    public TrafficRoadType CurrentRoadType { get; private set; }

    /// <summary>The leg that the car is on; -1 without a road.</summary>
    public int ParameterIndex { get; private set; } = -1;
    public TravelPathParameter? CurrentParameter => ParameterIndex < 0 ? null : _road[ParameterIndex];

    public float CurrentRoadLength { get; private set; }
    public float CurrentTravelledRoadDistance { get; private set; }
    public float LeftRoadDistance => CurrentRoadLength - CurrentTravelledRoadDistance;

    /// <summary>Driven since the visit began, over all roads.</summary>
    public float AllRoadsTravelledDistance { get; private set; }

    /// <summary>Where on the road the current leg starts and ends.</summary>
    public float PathStart { get; private set; }
    public float PathEnd { get; private set; }
    public float CurrentTravelledPathDistance => CurrentTravelledRoadDistance - PathStart;

    /// <summary>Whether the car has left its business behind and drives off on the lane.</summary>
    public bool IsBackOnLane => CurrentRoadType == TrafficRoadType.FromStation && _road[ParameterIndex].Semaphore is null;

    public float FrontOffset => Kind.FrontOffset;
    public float BackOffset => Kind.BackOffset;

    /// <summary>Scales the top speed, and the acceleration by its square: the same motion, played faster.</summary>
    public float SpeedMultiplier { get; private set; } = 1;
    public float LocalMaxSpeedCoefficient { get; set; } = 1;
    public float TopSpeed => Kind.TopSpeed * SpeedMultiplier;
    public float Acceleration => Kind.Acceleration * SpeedMultiplier * SpeedMultiplier;
    public float CurrentSpeed => Math.Clamp(_speed, 0, TopSpeed);

    /// <summary>Whether the car stands and hasn't set off again. The slow creep at the end of braking counts as standing.</summary>
    public bool IsStanding => _speed < .5f && !_setsOff;

    /// <summary>Where the car will be soon, for people on foot.</summary>
    internal Forecast Forecast { get; } = new();

    /// <summary>The first leg of the next road if that is free, so that the car needn't stop at the end of this one.</summary>
    public Func<TravelPathParameter?>? WayOn { get; set; }

    /// <summary>Asked before a standing car drives on.</summary>
    public Func<bool>? MaySetOff { get; set; }

    /// <summary>Whether a scene holds the car.</summary>
    public bool ForceStopped { get; private set; }

    public float GetStoppingDistance(float speed) => speed * speed / (2 * Acceleration);

    /// <summary>Where the car waits for a leg that begins so many metres ahead. Long cars stop earlier.</summary>
    public float GetStopBefore(float leg) => leg - StopLine - Math.Max(0, Kind.Front - UsualFront);

    public void ForceStop() => ForceStopped = true;
    public void ReturnMotion() => ForceStopped = false;
    public void UpdateSpeedMultiplier(float value) => SpeedMultiplier = value;

    /// <summary>Gives the car a new road; it drives on at the speed it has.</summary>
    public void AddTravelPath(IReadOnlyList<TravelPathParameter> legs, TrafficRoadType type)
    {
        LeaveRoad();
        _road.AddRange(legs);
        foreach (var leg in legs)
            CurrentRoadLength += leg.Path.Length;
        CurrentRoadType = type;
        _origin = Transform.Position;
        SetCurrentParameter(0);
        CarMotionType = CarMotionType.Moving;
        if (type == TrafficRoadType.Queue && Kind.Warps)
            WarpCarIn().Detach();
    }

    /// <summary>The car stays unseen until it is far enough up the road for everybody to see it appear, or is about to turn off.</summary>
    async Task WarpCarIn()
    {
        const float hidden = 3;
        MovableTransform.Node.ActiveSelf = false;
        await Wait.Until(() => CurrentTravelledRoadDistance > hidden + CarStunts.WarpLength || ParameterIndex == _road.Count - 1, Lifetime.Token);
        MovableTransform.Node.ActiveSelf = true;
        await Stunts.WarpInCar(Lifetime.Token);
    }

    internal void SetCurrentParameter(int index)
    {
        for (var i = Math.Max(ParameterIndex, 0); i < index; i++)
            PathStart += _road[i].Path.Length;
        ParameterIndex = index;
        PathEnd = PathStart + _road[index].Path.Length;
        _traffic.Paths.AddCarTo(_road[index], this);
    }

    /// <summary>Whether the car moves or may set off. Asked once in each frame in which it stands.</summary>
    internal bool SetsOff()
    {
        if (IsStanding)
            _setsOff = MaySetOff?.Invoke() != false;
        return !IsStanding;
    }

    internal void Move(MotionData motion)
    {
        _setsOff &= motion.Speed > _speed;
        _speed = motion.Speed;
        CurrentTravelledRoadDistance += motion.DeltaDistance;
        AllRoadsTravelledDistance += motion.DeltaDistance;
    }

    /// <summary>Hides the car and ends its road where it is, so that nobody waits for a car that can't be seen.</summary>
    public void Vanish()
    {
        MovableTransform.Node.ActiveSelf = false;
        CurrentRoadLength = CurrentTravelledRoadDistance;
    }

    /// <summary>The road is over. The car waits where it is until it gets another.</summary>
    internal void EndRoad()
    {
        if (Kind.Wades || CurrentRoadType == TrafficRoadType.ToStation)
            _speed = 0;
        _setsOff = false;
        CarMotionType = CarMotionType.Chill;
        _roadEnded.OnNext(Unit.Default);
    }

    /// <summary>Place and direction at a distance along the road. Before its start and past its end, they are those of the ends.</summary>
    public (Vector3 Position, Quaternion Rotation) GetWorldTargetPose(float distance)
    {
        var (leg, start) = distance >= PathStart ? (ParameterIndex, PathStart) : (0, 0);
        for (; leg + 1 < _road.Count && distance - start > _road[leg].Path.Length; leg++)
            start += _road[leg].Path.Length;
        var parameter = _road[leg];
        return (parameter.Path.PointAt(distance - start), parameter.Path.RotationAt(distance - start, backwards: parameter.Backwards));
    }

    /// <summary>A long truck keeps both ends on its lane: with only its middle there, they would swing out into a driveway in a bend.</summary>
    public (Vector3 Position, Quaternion Rotation) GetOwnPose()
    {
        const float longest = 6;
        var distance = CurrentTravelledRoadDistance;
        if (Kind.Front + Kind.Coupling < longest)
            return GetWorldTargetPose(distance);
        var (nose, tail) = (GetWorldTargetPose(distance + Kind.Front).Position, GetWorldTargetPose(distance - Kind.Coupling).Position);
        // Measured from the tail, since the nose finds no road beyond its end.
        return (tail + Vector3.Normalize(nose - tail) * Math.Min(Kind.Coupling, distance), Rotations.Look(nose - tail));
    }

    public void ApplyPose((Vector3 Position, Quaternion Rotation) pose, bool skipRotation = false)
    {
        // The car's own node is never turned, which spares the way through its matrix.
        MovableTransform.LocalPosition = pose.Position - _origin;
        if (!skipRotation)
            MovableTransform.LocalRotation = pose.Rotation;
        Trailer?.Follow();
    }

    /// <summary>Frees everything that the car holds on its road.</summary>
    void LeaveRoad()
    {
        foreach (var leg in _road)
        {
            _traffic.Paths.RemoveCarFrom(leg, this);
            leg.Semaphore?.TryRelease(this);
            leg.Semaphore?.ForceClearFrom(this);
            (leg.Crosses ?? leg.Joins)?.Leave(this);
            leg.Barrier?.RemoveCarFromBarrier(this);
        }
        _road.Clear();
        (WayOn, MaySetOff) = (null, null);
        (ParameterIndex, PathStart, PathEnd, CurrentRoadLength, CurrentTravelledRoadDistance) = (-1, 0, 0, 0, 0);
    }

    void ResetRoad()
    {
        (CurrentRoadType, AllRoadsTravelledDistance, _speed, _setsOff) = (TrafficRoadType.None, 0, 0, false);
        (SpeedMultiplier, LocalMaxSpeedCoefficient) = (1, 1);
    }
}
