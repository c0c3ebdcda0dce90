namespace Events;

/// <summary>Lifts cars onto the slide while their way on the ground leads through it.</summary>
sealed class SlideRide : Component
{
    static readonly Color Sand = Color.Hex(0xF0D8A0);

    readonly HashSet<TrafficCar> _riders = [];
    readonly Action<TrafficCar> _carry;
    TrafficService? _traffic;

    public SlideRide() => _carry = car =>
    {
        // On an invitation, the slide stands on a stage far from all cars.
        if (car.MovableTransform.Position is { Y: > -1 } place && Transform.Position.Z - place.Z is var along and < 2 * Slide.Curtain)
            Carry(car, along);
    };

    public void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnLateUpdate() => _traffic?.Paths.ForEach(_carry);

    /// <param name="along">Metres up from the foot.</param>
    void Carry(TrafficCar car, float along)
    {
        if (along > 0)
        {
            _riders.Add(car);
            var slope = float.RadiansToDegrees(MathF.Atan(Slide.Height(along + .5f) - Slide.Height(along - .5f)));
            Place(car, Slide.Height(along), car.MovableTransform.Forward.Z > 0 ? slope : -slope);
        }
        else if (_riders.Remove(car))
        {
            Place(car, 0, 0);
            Fx.Play(Node, Fx.Dust(new(2, .2f, 1), Sand), car.MovableTransform.Position);
        }
    }

    static void Place(TrafficCar car, float height, float pitch) =>
        (car.Stunts.Transform.LocalPosition, car.Stunts.Transform.LocalRotation) = (new(0, height, 0), Rotations.Euler(pitch, 0));
}
