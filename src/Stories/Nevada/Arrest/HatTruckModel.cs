using static Engine.Finish;

namespace Stories;

/// <summary>An open truck for 900 hats.</summary>
sealed class HatTruckModel() : StockCarModel("hat truck")
{
    protected override CarShape Shape => CarShape.Truck;

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        car.Wheels(-2.95f);
        var mesh = car.Mesh;
        Finish wood = Satin(0xC07A4A), rail = Satin(0x8E5434);
        mesh.Box(new(0, .9f, 1.39f), new(2.4f, .3f, 4.4f), rail, .05f);
        foreach (var y in new[] { 1.28f, 1.72f })
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.16f, y, 1.39f), new(.12f, .36f, 4.3f), wood, .04f);
            mesh.Box(new(0, y, -.72f), new(2.3f, .36f, .12f), wood, .04f).Box(new(0, y, 3.52f), new(2.3f, .36f, .12f), wood, .04f);
        }
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -.7f, .7f, 2.1f, 3.5f })
                mesh.Box(new(side * 1.18f, 1.1f, z), new(.16f, 1.1f, .16f), rail, .04f);
    }
}
