using static Engine.Finish;

namespace Art;

/// <summary>A short school bus on an outing: a snub nose, a row of windows, warning lamps at both ends.</summary>
sealed class BusModel() : StockCarModel("bus")
{
    static readonly Finish Dark = 0x2B2C33;

    protected override CarShape Shape => new()
    {
        HalfWidth = 1.04f, Length = (-2.25f, 2.25f), Belt = 1.22f, Roof = 2.3f, Wedge = .1f, Lean = .04f,
        Cabin = (-2.2f, 1.35f), Top = (-2.16f, 1.15f), WheelRadius = .43f, Axles = (-1.25f, 1.5f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.05f, .24f), (.28f, .47f), (.51f, .7f), (.74f, .94f));
        var (mesh, (rear, nose)) = (car.Mesh, Shape.Length);
        mesh.Loft([car.Outline(.88f, 1.052f, rear - .032f, nose - .9f, .34f), car.Outline(.98f, 1.052f, rear - .032f, nose - .9f, .34f)],
            [Dark], Caps.None);
        mesh.Panel(Side.Lying(new(0, Shape.Roof, .5f), 1.3f, 2.5f), Satin(0xFFFFFF), .2f);
        foreach (var z in new[] { -.15f, 1.15f })
            mesh.Box(new(0, Shape.Roof, z), new(.6f, .1f, .55f), Satin(0xC9CFD8));
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -1.02f, 2.02f })
                mesh.Box(new(side * .55f, Shape.Roof - .04f, z), new(.3f, .13f, .2f), Lamp(0xF0281E));
    }
}
