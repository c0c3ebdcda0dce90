using System.Numerics;

namespace Events;

/// <summary>Whoever comes out of the whirl grows out of nothing, and whoever goes in is gone.</summary>
sealed class Threshold : Component
{
    /// <summary>Metres before the whirl in which that happens.</summary>
    const float Depth = 2.6f;

    TrafficService? _traffic;

    void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < _traffic?.Paths.Order.Count; i++)
            foreach (var car in _traffic.Paths.Order[i].Cars)
            {
                var body = car.MovableTransform;
                var size = Math.Clamp((body.Position.Z - Transform.Position.Z) / Depth, 0, 1);
                if (body.LocalScale.X != size)
                    body.LocalScale = new(size);
            }
    }
}
