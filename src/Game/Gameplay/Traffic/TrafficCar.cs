using System.Numerics;
using R3;

namespace Game;

/// <summary>
/// The car of one visitor. Its own node stays where cars appear; only its body drives. The traffic moves it, the businesses
/// tell it where to go.
/// </summary>
public sealed partial class TrafficCar : BaseInfo<TrafficCar>
{
    readonly Subject<Unit> _roadEnded = new(), _canSpawnNewCar = new(), _done = new(), _canCollectIncome = new();
    readonly Subject<ICarDestination> _movedToStation = new();
    readonly Signal<TrafficCar> _served = new();
    TrafficService _traffic;

    /// <summary>The last frame in which the traffic moved the car.</summary>
    internal long UpdatedIn { get; set; }

    public CarKind Kind { get; private init; }

    /// <summary>The part that drives: bubbles, pins and taps follow it.</summary>
    public Transform MovableTransform { get; private init; }

    /// <summary>The current road has been driven to its end.</summary>
    public Observable<Unit> RoadEnded => _roadEnded;

    /// <summary>A business has a free place for the car and has sent it there.</summary>
    public Observable<ICarDestination> MovedToStation => _movedToStation;

    /// <summary>The car has been served and leaves: another visitor can come.</summary>
    public Observable<Unit> CanSpawnNewCar => _canSpawnNewCar;

    /// <summary>The car has left the level.</summary>
    public Observable<Unit> Done => _done;

    /// <summary>The player took the money that waited over the car.</summary>
    public Observable<Unit> CanCollectIncome => _canCollectIncome;

    public CarMotionType CarMotionType { get; set; }

    /// <summary>The business that the car was assigned to, and the place there.</summary>
    public StationId? Station { get; private set; }
    public int StationIndex { get; private set; } = -1;

    /// <summary>Set for a car that comes for an order: it goes to this business and no other.</summary>
    public StationType? OrderStation { get; private set; }
    public bool IsOrderCar => OrderStation is not null;

    /// <summary>Set when a certain person drives the car.</summary>
    public VisitorKind? Driver { get; internal set; }

    public bool ServingStarted { get; private set; }
    public bool HasServed { get; private set; }

    /// <summary>Whether the business may let the car go.</summary>
    public bool CanMoveFromStation { get; private set; } = true;

    /// <summary>Drives by without visiting anybody.</summary>
    public bool IsPassing { get; internal set; }
    protected override bool IsKnown => !IsPassing;

    public void Construct(TrafficService traffic) => _traffic = traffic;

    public void SetStation(ICarDestination destination)
    {
        Station = destination.Station;
        Trouble.Begin(destination.Station.Type);
        Cargo.Load(destination.Station.Type);
    }

    public void SetStationIndex(int index) => StationIndex = index;
    public void MarkAsOrderCar(StationType station) => OrderStation = station;
    public void OnServingStarted() => ServingStarted = true;

    public void OnServed()
    {
        HasServed = true;
        Trouble.Repair();
        _served.Fire(this);
    }

    /// <summary>Ends when the car has been served.</summary>
    public Task<TrafficCar> OnServedAsync(CancellationToken token) => _served.Wait(token);

    public void LockMotionFromStation() => CanMoveFromStation = false;
    public void UnlockMotionFromStation() => CanMoveFromStation = true;

    /// <summary>Called by the business at each step of the visit.</summary>
    public void OnMovedToStation(ICarDestination destination)
    {
        _traffic.Expect(this, destination);
        _movedToStation.OnNext(destination);
    }

    public void OnLeaving() => _canSpawnNewCar.OnNext(Unit.Default);
    public void OnIncomeCollected() => _canCollectIncome.OnNext(Unit.Default);

    public void OnDone()
    {
        LeaveRoad();
        _done.OnNext(Unit.Default);
    }

    /// <summary>Called when the car is taken for a new visit.</summary>
    public void PoolSpawn()
    {
        ResetParams();
        (MovableTransform.LocalPosition, MovableTransform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        MovableTransform.Node.ActiveSelf = true;
        FakeCar.ResetCar();
        Recolorer.OnPoolSpawn(_traffic.Paints);
    }

    /// <summary>Called when the visit is over.</summary>
    public void PoolReset()
    {
        LeaveRoad();
        Cargo.Unload();
        Trouble.Forget();
        ResetParams();
    }

    void ResetParams()
    {
        (Station, StationIndex, OrderStation, Driver) = (null, -1, null, Kind.Driver);
        (ServingStarted, HasServed, CanMoveFromStation, ForceStopped) = (false, false, true, false);
        CarMotionType = CarMotionType.None;
        ResetRoad();
    }
}
