using System.Numerics;

namespace Game;

/// <summary>What others say of the level of an event.</summary>
/// <param name="NameKey">The text that names the event.</param>
/// <param name="Ride">What June goes there in.</param>
public sealed record EventLevelLook(string NameKey, EventRide Ride)
{
    public EventWay Way { get; init; } = EventWay.Plain;
}

/// <param name="Place">Of her feet. What is below the roof isn't seen.</param>
public sealed record EventRide(CarModel Car, Vector3 Place)
{
    public CarPaint Paint { get; init; } = CarPaint.All[2];
}
