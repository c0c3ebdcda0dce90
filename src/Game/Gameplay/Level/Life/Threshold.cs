using Engine;

namespace Game;

/// <summary>Whoever comes out of a gate grows out of nothing, and whoever goes into it is gone.</summary>
sealed class Threshold(RoadGate gate) : Component
{
    TrafficService? _traffic;

    void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < _traffic?.Paths.Order.Count; i++)
            foreach (var car in _traffic.Paths.Order[i].Cars)
            {
                var body = car.MovableTransform;
                var size = Math.Clamp((body.Position.Z - gate.End) / gate.Threshold, 0, 1);
                if (body.LocalScale.X != size)
                    body.LocalScale = new(size);
            }
    }
}
