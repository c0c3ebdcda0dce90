using static Engine.Finish;

namespace Stories;

/// <summary>An open truck for a piece of forest. All that lives there comes along.</summary>
sealed class ForestTruck() : StockCarModel("forest truck")
{
    protected override CarShape Shape => CarShape.Truck;

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        car.Wheels(-2.95f);
        var mesh = car.Mesh;
        Finish wood = Satin(0xC07A4A), rail = Satin(0x8E5434);
        mesh.Box(new(0, .9f, 1.39f), new(2.4f, .3f, 4.4f), rail, .05f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * 1.16f, 1.28f, 1.39f), new(.12f, .44f, 4.3f), wood, .04f).Box(new(side * .85f, .95f, 3.6f), new(.34f, .16f, .06f), Lamp(0xFF2A2A), .02f);
            foreach (var z in new[] { -.7f, .7f, 2.1f, 3.5f })
                mesh.Box(new(side * 1.18f, 1.1f, z), new(.16f, .72f, .16f), rail, .04f);
        }
        mesh.Box(new(0, 1.28f, 3.52f), new(2.3f, .44f, .12f), wood, .04f);
    }
}
