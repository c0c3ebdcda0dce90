using R3;

namespace Game;

/// <summary>Moves all cars of the level once per frame, those nearest to the exit first.</summary>
public sealed class TrafficService
{
    /// <summary>Metres before a business at which a car shows where it goes.</summary>
    const float BubbleDistance = 3;

    readonly CarSpeedService _speeds;
    readonly TimeScaleService _time;
    readonly IFullscreenAds? _ads;
    readonly ICurrentLevel _level;
    readonly Linker _lifetime;
    readonly CarAccelerationHelper _motion;
    readonly Dictionary<TrafficCar, ICarDestination> _movedToStation = [];
    readonly Subject<(TrafficCar, ICarDestination)> _arriving = new();
    long _frame;

    public TrafficService(CarSpeedService speeds, TimeScaleService time, IEnumerable<IFullscreenAds> ads, ICurrentLevel level, Linker lifetime)
    {
        (_speeds, _time, _ads, _level, _lifetime) = (speeds, time, ads.Only(), level, lifetime);
        _motion = new(Paths);
    }

    public CarsPathService Paths { get; } = new();
    public PaintOrder Paints { get; } = new();

    /// <summary>A car is about to reach the place where it will be served.</summary>
    public Observable<(TrafficCar Car, ICarDestination Destination)> Arriving => _arriving;

    /// <summary>Wakes after the level stands, before its cars come.</summary>
    public void OnAwake()
    {
        foreach (var site in _level.Level.Sites)
            Paths.Add(site);
        foreach (var lane in _level.Level.Lanes)
            Paths.Connect(lane);
        var clock = Runtime.Current.Clock;
        _lifetime.Own(Runtime.Current.Loop.On(Phase.Update, () => Update(clock.Delta), nameof(TrafficService)));
    }

    /// <summary>Remembers where the car goes, to show it when it arrives.</summary>
    internal void Expect(TrafficCar car, ICarDestination destination) => _movedToStation[car] = destination;

    public void Update(float deltaTime)
    {
        if (deltaTime <= 0 || _ads is { AdsShowing.CurrentValue: true })
            return;
        _frame++;
        var order = Paths.Order;
        for (var i = 0; i < order.Count; i++)
            Update(order[i].Cars, deltaTime);
    }

    void Update(List<TrafficCar> cars, float deltaTime)
    {
        for (var i = 0; i < cars.Count;)
        {
            var (car, count) = (cars[i], cars.Count);
            if (car.UpdatedIn == _frame)
            {
                i++;
                continue;
            }
            car.UpdatedIn = _frame;
            Update(car, deltaTime);
            // Cars come and go while others move; those that were moved already are skipped quickly.
            i = cars.Count == count && cars[i] == car ? i + 1 : 0;
        }
    }

    void Update(TrafficCar car, float deltaTime)
    {
        car.FakeCar.CacheCurrentState(car.CurrentSpeed);
        if (car.CarMotionType == CarMotionType.Moving)
            Move(car, deltaTime);
        car.FakeCar.ApplyNewState(car.CurrentSpeed, deltaTime * _time.TimeScale.CurrentValue);
    }

    void Move(TrafficCar car, float deltaTime)
    {
        car.UpdateSpeedMultiplier(_speeds.GetMultiplier(car));
        var motion = _motion.CalculateMotionData(car, deltaTime);
        car.Move(motion);
        var leg = car.CurrentParameter!;
        car.ApplyPose(car.GetOwnPose(), leg.IsHorizontal);
        if (_level.Level.IsDressed && _time.AreFakeCarsEnabled)
            car.Wheels.Roll(motion.DeltaDistance);
        car.FakeCar.SetIsNonRoad(leg.LevelPath?.IsPointCovered(car.CurrentTravelledPathDistance) == false, leg.LevelPath?.AllowDust != false);
        car.FakeCar.CheckStones(_level.Level.Stones, car.AllRoadsTravelledDistance);
        _motion.OnCarUpdatedPosition(car);
        if (_movedToStation.Count > 0)
            Announce(car);
        if (car.CurrentTravelledRoadDistance < car.CurrentRoadLength)
            return;
        _motion.ReleaseRoad(car);
        car.EndRoad();
    }

    void Announce(TrafficCar car)
    {
        if (car.CurrentRoadType == TrafficRoadType.ToStation && car.LeftRoadDistance < BubbleDistance
            && _movedToStation.Remove(car, out var destination) && !_time.LockStationUI)
            _arriving.OnNext((car, destination));
    }
}
