using static Engine.Finish;

namespace Art;

/// <summary>Tall, with half the household strapped to its roof.</summary>
sealed class SuvModel() : StockCarModel("suv")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = 1.04f, Length = (-2.1f, 2.1f), Belt = 1.12f, Roof = 1.88f,
        Cabin = (-1.98f, .95f), Top = (-1.78f, .42f), WheelRadius = .44f, Axles = (-1.28f, 1.32f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.06f, .34f), (.38f, .64f), (.68f, .93f));
        car.Doors(-.85f, .05f, .85f);
        var mesh = car.Mesh;
        using (mesh.At(y: Shape.Roof))
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .6f, .03f, .68f), new(.07f, .07f, 1.9f), Satin(0x3A3D47));
            mesh.Box(new(0, .08f, .98f), new(1.1f, .3f, .84f), 0xC98A4B);
            mesh.Box(new(0, .09f, .98f), new(.11f, .31f, .88f), 0x7A4A28);
            mesh.Box(new(.08f, .08f, .22f), new(.9f, .22f, .54f), 0x4E8F7B, .08f);
        }
        using (mesh.At(0, Shape.Belt - .12f, 2.18f, turn: 90))
            mesh.Axle(default, .4f, .2f, 0x2B2C33, 12, .05f, Satin(0xE6EAF0));
    }
}
