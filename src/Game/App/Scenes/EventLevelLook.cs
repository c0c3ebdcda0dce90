using System.Numerics;

namespace Game;

/// <summary>How an event's level is presented on the way to it.</summary>
/// <param name="NameKey">The text that names the event.</param>
/// <param name="Ride">What June goes there in.</param>
public sealed record EventLevelLook(string NameKey, EventRide Ride)
{
    public EventWay Way { get; init; } = EventWay.Plain;
}

/// <param name="Place">Where June's feet are in the car. What is below the roof isn't seen.</param>
public sealed record EventRide(CarModel Car, Vector3 Place)
{
    public CarPaint Paint { get; init; } = CarPaint.All[2];

    /// <summary>The car in its size and direction, and where June's feet are in it.</summary>
    /// <param name="width">Metres that the car is wide, whatever its model.</param>
    internal (Node Car, Vector3 Feet) Standing(float width, float heading)
    {
        var mesh = Car.Mesh(Paint);
        var size = width / (mesh.Bounds.Max.X - mesh.Bounds.Min.X);
        var car = new Node(Car.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, Tint = Paint.Body } }.Placed(0, 0, 0, heading, size);
        car.Add(Car.Life());
        return (car, Vector3.Transform(Place * size, Rotations.Yaw(heading)));
    }
}
