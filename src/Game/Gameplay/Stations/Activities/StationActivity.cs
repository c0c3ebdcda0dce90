namespace Game;

/// <summary>The show that a served car gives on the track of a business before it leaves. By itself, it is only the ride.</summary>
public class StationActivity : Component
{
    /// <summary>The share of their usual speed at which cars drive on the track, so that everybody sees the show.</summary>
    public const float Pace = .55f;

    readonly List<TrafficCar> _line = [];
    float? _gap;

    /// <summary>Whether a car is on the track and no other may follow yet.</summary>
    public bool Busy { get; set; }

    /// <summary>Metres that a car has to be ahead when the next may follow. Null: the track has to be empty.</summary>
    protected virtual float? Gap => _gap;

    /// <summary>Null for a business whose served cars simply leave.</summary>
    public static StationActivity? Of(Site site)
    {
        StationActivity? activity = site.Plot.Activity switch
        {
            ActivityKind.Ride => new StationActivity(),
            ActivityKind.Bridge => new BridgeActivityController(),
            ActivityKind.Drift => new DriftActivityController(counterClockwise: true),
            ActivityKind.ShootingRange => new ShootingRangeController(site),
            ActivityKind.LongShootingRange => new LongShootingRangeController(site),
            _ => null,
        };
        activity?._gap = site.Plot.TrackGap;
        return activity;
    }

    /// <summary>Puts a served car in line for the track. Those that may leave take their turns in this order.</summary>
    public void LineUp(TrafficCar car) => _line.Add(car);
    public bool IsFreeFor(TrafficCar car) => !Busy && _line.Find(static other => other.CanMoveFromStation) == car;

    public void Take(TrafficCar car)
    {
        _line.Remove(car);
        Busy = true;
    }

    /// <summary>Frees the track again when the car is far enough ahead, or at its end.</summary>
    /// <param name="ride">Ends when the car has reached the end of the track.</param>
    public async Task Perform(TrafficCar car, Task ride, CancellationToken token)
    {
        Enable(car);
        if (Gap is { } gap)
            ResetBusyAfter(gap, car).Detach();
        await ride;
        await PerformEndAction(car, token);
        if (Gap is null)
            Busy = false;
    }

    /// <summary>The car has just set off on the track.</summary>
    protected virtual void Enable(TrafficCar car) { }

    /// <summary>The car stands at the end of the track.</summary>
    protected virtual Task PerformEndAction(TrafficCar car, CancellationToken token) => Task.CompletedTask;

    async Task ResetBusyAfter(float distance, TrafficCar car)
    {
        var start = car.AllRoadsTravelledDistance;
        await Wait.Until(() => car.AllRoadsTravelledDistance - start >= distance, Token);
        Busy = false;
    }
}

sealed class BridgeActivityController : StationActivity
{
    protected override void Enable(TrafficCar car) => car.Stunts.SlipCar(Token).Detach();
}

sealed class DriftActivityController(bool counterClockwise) : StationActivity
{
    protected override void Enable(TrafficCar car) => car.Stunts.DriftCar(counterClockwise, Token).Detach();
}
