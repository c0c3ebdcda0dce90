using static Engine.Finish;

namespace Art;

/// <summary>A box on three axles with a chimney beside the cabin.</summary>
sealed class TruckModel() : StockCarModel("truck")
{
    protected override CarShape Shape => CarShape.Truck;

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        car.Wheels(-2.95f);
        var mesh = car.Mesh;
        Finish wall = Satin(0xF6F2E8);
        mesh.Loft(
            [car.Outline(.85f, 1.2f, -3.6f, .82f, .1f), car.Outline(2.95f, 1.2f, -3.6f, .82f, .1f), car.Outline(3.07f, 1.08f, -3.48f, .7f, .1f)],
            [wall, Satin(0xFFFFFF)], Caps.Top);
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * 1.2f, z: 1.39f, turn: -90 * side))
            {
                mesh.Flat(Side.Upright(new(0, 1.3f, .01f), 4.1f, .95f), Paint(car.Body));
                mesh.Flat(Side.Upright(new(0, 2.38f, .01f), 4.1f, .16f), 0xFFC233);
            }
            mesh.Cylinder(new(side * .98f, 1.2f, -.92f), .08f, 1.9f, Satin(0xC9CFD8), sides: 8);
        }
        foreach (var z in new[] { .1f, 1.39f, 2.7f })
            mesh.Flat(Side.Lying(new(0, 3.08f, z), 1.9f, .34f), Paint(car.Body));
        mesh.Flat(Side.Upright(new(0, 1.05f, 3.61f), .05f, 1.8f), 0xB9B5A8);
        mesh.Box(new(0, 2.14f, -1.45f), new(1.7f, .62f, .7f), car.Body, .12f, new(.85f, .5f));
    }
}
