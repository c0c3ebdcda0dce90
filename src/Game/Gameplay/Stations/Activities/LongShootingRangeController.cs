namespace Game;

/// <summary>One target that swings from side to side, far behind the car when it halts at the end of the track and shoots.</summary>
sealed class LongShootingRangeController(Site site) : StationActivity
{
    const float Aiming = 1;

    readonly ShootingRangeTarget _target = ShootingRangeTarget.Make(site, -9);

    protected override void Enable(TrafficCar car)
    {
        car.Turret?.SetTarget(_target);
        _target.Swing();
    }

    protected override async Task PerformEndAction(TrafficCar car, CancellationToken token)
    {
        await Wait.Seconds(Aiming, token);
        car.Turret?.HitTarget();
        await Wait.Seconds(Aiming, token);
    }

    protected override void OnCreate() => Node.Add(_target.Node);
}
