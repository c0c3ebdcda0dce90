using static Engine.Finish;

namespace Art;

/// <summary>A dome of dark glass, two fins and a band of light all round: it runs on batteries and wants everybody to know.</summary>
sealed class CyberCarModel() : StockCarModel("cyber car")
{
    static readonly Finish Light = Neon(0x3FE8FF), Dome = Glass(0x1B2F55);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1, Length = (-2.1f, 2.2f), Belt = .96f, Roof = 1.56f, Wedge = .2f,
        Cabin = (-1.6f, 1.3f), Top = (-.7f, .2f), WheelRadius = .4f, Axles = (-1.3f, 1.36f),
    };

    protected override void Dress(CarParts car)
    {
        var (mesh, (rear, nose)) = (car.Mesh, Shape.Length);
        mesh.Loft(
            [car.Outline(.74f, .86f, -1.7f, 1.45f, .6f), car.Outline(1.25f, .76f, -1.3f, .85f, .55f),
                car.Outline(1.5f, .56f, -.85f, .25f, .42f), car.Outline(1.56f, .32f, -.6f, 0, .25f)],
            [Dome], Caps.Top);
        mesh.Tube([new(0, 1.53f, -.25f), new(0, 1.59f, .3f), new(0, 1.55f, .85f), new(0, 1.3f, 1.33f), new(0, .92f, 1.64f)], .06f, Light, sides: 4);
        mesh.Loft([car.Outline(.5f, 1.015f, rear - .035f, nose + .035f, .34f), car.Outline(.58f, 1.015f, rear - .035f, nose + .035f, .34f)],
            [Light], Caps.None);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * .8f, .9f, 1.62f), new(.14f, .42f, .8f), Paint(car.Accent), .04f, new(.6f, .4f));
            mesh.Tube([new(side * .66f, .83f, -1.4f), new(side * .3f, .79f, -1.95f)], .045f, Light, sides: 4);
        }
    }
}
