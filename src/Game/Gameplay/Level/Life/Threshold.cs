namespace Game;

/// <summary>Cars grow to their size as they come out of a gate, and vanish as they go into one.</summary>
sealed class Threshold : Component
{
    readonly Action<TrafficCar> _fit;
    TrafficService? _traffic;

    public Threshold(RoadGate gate) => _fit = car =>
    {
        var body = car.MovableTransform;
        var size = Math.Clamp((body.Position.Z - gate.End) / gate.Threshold, 0, 1);
        if (body.LocalScale.X != size)
            body.LocalScale = new(size);
    };

    void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnLateUpdate() => _traffic?.Paths.ForEach(_fit);
}
