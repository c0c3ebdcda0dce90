using static Engine.Finish;

namespace Stories;

/// <summary>A truck whose load is seen.</summary>
/// <param name="boards">How many boards lie one above the other around the bed.</param>
abstract class OpenTruck(string name, int boards) : StockCarModel(name)
{
    protected sealed override CarShape Shape => CarShape.Truck;

    protected sealed override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        car.Wheels(-2.95f);
        Finish wood = Satin(0xC07A4A), rail = Satin(0x8E5434);
        var mesh = car.Mesh.Box(new(0, .9f, 1.39f), new(2.4f, .3f, 4.4f), rail, .05f);
        for (var i = 0; i < boards; i++)
        {
            var y = 1.28f + .44f * i;
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.16f, y, 1.39f), new(.12f, .36f, 4.3f), wood, .04f);
            mesh.Box(new(0, y, -.72f), new(2.3f, .36f, .12f), wood, .04f).Box(new(0, y, 3.52f), new(2.3f, .36f, .12f), wood, .04f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * .85f, .95f, 3.6f), new(.34f, .16f, .06f), Lamp(0xFF2A2A), .02f);
            foreach (var z in new[] { -.7f, .7f, 2.1f, 3.5f })
                mesh.Box(new(side * 1.18f, .88f + .22f * boards, z), new(.16f, .28f + .44f * boards, .16f), rail, .04f);
        }
    }
}
