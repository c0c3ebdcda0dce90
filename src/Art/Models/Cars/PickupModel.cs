namespace Art;

/// <summary>Carries crates and a rolled-up tent behind a short cabin.</summary>
sealed class PickupModel() : StockCarModel("pickup")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = 1.04f, Length = (-2.25f, 2.25f), Belt = 1.10f, Roof = 1.82f,
        Cabin = (-.4f, 1.22f), Top = (-.27f, .7f), WheelRadius = .45f, Axles = (-1.35f, 1.42f), Rack = (1.55f, -.95f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.12f, .86f));
        car.Doors(-.35f, 1f);
        var mesh = car.Mesh;
        using (mesh.At(y: Shape.Belt - .05f, z: -.14f))
        {
            mesh.Flat(Side.Lying(new(0, .1f, 1.45f), 1.74f, 1.62f), 0x2E3038);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .91f, 0, 1.42f), new(.14f, .26f, 1.8f), car.Body, .04f);
            mesh.Box(new(0, 0, 2.27f), new(1.86f, .26f, .14f), car.Body, .04f);
            mesh.Box(new(-.36f, .1f, 1.04f), new(.75f, .45f, .65f), 0xC98A4B, .05f);
            mesh.Box(new(.42f, .1f, 1.18f), new(.6f, .34f, .8f), 0xE0B062, .05f);
            mesh.Axle(new(0, .34f, 1.87f), .24f, 1.3f, 0x5D8E4A, 10, cap: 0x86C157);
        }
    }
}
