using static Engine.Finish;

namespace Art;

/// <summary>Open to the sky, with tail fins and cream leather. Of its driver one sees little but the hat.</summary>
sealed class ConvertibleModel() : StockCarModel("convertible")
{
    static readonly Finish Leather = Satin(0xFFF0CE), Chrome = Satin(0xE6EAF0);

    protected override CarShape Shape => new()
    {
        HalfWidth = .98f, Length = (-2.2f, 2.2f), Belt = .95f, Roof = 1.4f, Wedge = 0,
        Cabin = (-1.2f, .75f), Top = (-1.2f, .5f), WheelRadius = .37f, Axles = (-1.3f, 1.38f), Rack = (1.05f, -.9f),
    };

    protected override void Dress(CarParts car)
    {
        car.Doors(-.5f, .65f);
        var (mesh, belt) = (car.Mesh, Shape.Belt);
        mesh.Panel(Side.Lying(new(0, belt, .25f), 1.56f, 1.95f), 0x5A2E2A, .2f);
        foreach (var z in new[] { .2f, 1.05f })
            mesh.Box(new(0, belt - .1f, z), new(1.4f, .36f, .22f), Leather, .08f).Flat(Side.Lying(new(0, belt + .03f, z - .3f), 1.36f, .42f), Leather.Shade(.9f));
        mesh.Axle(new(0, belt + .04f, 1.35f), .15f, 1.5f, car.Accent, 8);
        using (mesh.At(0, belt - .02f, -.8f, pitch: -28))
            mesh.Box(default, new(1.56f, .5f, .06f), Glass(0x78C4F0)).Box(new(0, .48f, 0), new(1.62f, .07f, .1f), Chrome);
        mesh.Ball(new(-.38f, belt + .3f, -.12f), new(.27f), 0xF2B98C, 1)
            .Lathe(new(-.38f, belt + .44f, -.1f), [(.42f, 0), (.24f, .03f), (.23f, .1f), (.19f, .28f)], [0xE8B66E, 0x7A4A28, 0xE8B66E], 10, Caps.Top);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .8f, belt - .06f, 1.7f), new(.16f, .3f, .95f), car.Body, .05f, new(.6f, .7f));
        mesh.Flat(Side.Lying(new(0, belt + .012f, -1.45f), .3f, 1.05f), Paint(car.Accent));
    }
}
