namespace Game;

/// <summary>A row of targets beside the track: whoever has a gun shoots one of them in passing.</summary>
sealed class ShootingRangeController(Site site) : StationActivity
{
    const float ShootingRange = 9;

    readonly ShootingRangeTarget[] _targets = [.. new[] { -5f, -2, 1 }.Select(x => ShootingRangeTarget.Make(site, x))];

    protected override float? Gap => base.Gap ?? 24;

    protected override void Enable(TrafficCar car)
    {
        // With all targets down there is no show.
        if (Array.FindAll(_targets, target => !target.IsDown).RandomElement() is { } target)
            car.Turret?.SetTarget(target, ShootingRange);
    }

    protected override void OnCreate()
    {
        foreach (var target in _targets)
            Node.Add(target.Node);
    }
}
