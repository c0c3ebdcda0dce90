using Engine;

namespace Game;

/// <summary>The show that a served car gives on the track of a business before it leaves. By itself, it is only the ride.</summary>
public class StationActivity : Component
{
    /// <summary>Of their usual speed: everybody shall see it.</summary>
    public const float Pace = .55f;

    readonly List<TrafficCar> _line = [];

    /// <summary>A car is on the track, and no other may follow.</summary>
    public bool Busy { get; set; }

    /// <summary>False for those that let the next car come before the last has reached the end.</summary>
    public virtual bool ResetBusyOnEnd => true;

    /// <summary>None for a business whose served cars simply leave.</summary>
    public static StationActivity? Of(Site site) => site.Plot.Activity switch
    {
        ActivityKind.Ride => new StationActivity(),
        ActivityKind.Bridge => new BridgeActivityController(),
        ActivityKind.Drift => new DriftActivityController(counterClockwise: true),
        ActivityKind.ShootingRange => new ShootingRangeController(site),
        ActivityKind.LongShootingRange => new LongShootingRangeController(site),
        _ => null,
    };

    /// <summary>A car was served. The track is free for those who may leave in the order in which they called this.</summary>
    public void LineUp(TrafficCar car) => _line.Add(car);
    public bool IsFreeFor(TrafficCar car) => !Busy && _line.Find(static other => other.CanMoveFromStation) == car;

    public void Take(TrafficCar car)
    {
        _line.Remove(car);
        Busy = true;
    }

    /// <summary>The car has just set off on the track.</summary>
    public virtual void Enable(TrafficCar car) { }

    /// <summary>The car stands at the end of the track.</summary>
    public virtual Task PerformEndAction(TrafficCar car, CancellationToken token) => Task.CompletedTask;
}

sealed class BridgeActivityController : StationActivity
{
    public override void Enable(TrafficCar car) => car.Stunts.SlipCar(Token).Detach();
}

sealed class DriftActivityController(bool counterClockwise) : StationActivity
{
    public override void Enable(TrafficCar car) => car.Stunts.DriftCar(counterClockwise, Token).Detach();
}
