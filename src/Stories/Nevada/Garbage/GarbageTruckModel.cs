using System.Numerics;

namespace Stories;

/// <summary>A cabin and a flat bed, short enough for a place at the pump. The bin is a part of its own.</summary>
sealed class GarbageTruckModel() : StockCarModel("garbage truck")
{
    /// <summary>The lower rear edge of the bin.</summary>
    public static readonly Vector3 Hinge = new(0, 1.12f, 2.2f);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1, Length = (-2.1f, 2.1f), Belt = 1.05f, Roof = 2.05f, Wedge = 0, Lean = .06f,
        Cabin = (.62f, 1.95f), Top = (.68f, 1.62f), WheelRadius = .44f, Axles = (-1.25f, 1.3f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(0x6A3CC0, (.14f, .86f));
        car.Doors(.7f, 1.7f);
        car.Mesh.Cylinder(new(0, Shape.Roof, -1.15f), .16f, .2f, Finish.Lamp(0xFFA62E), .12f, 10);
    }
}
