using static Engine.Finish;

namespace Art;

/// <summary>A visitor from far away who has read about cars: a bubble for a cabin, a rocket for a boot.</summary>
sealed class SpaceCarModel() : StockCarModel("space car")
{
    static readonly Finish Steel = Satin(0xE6EAF0), Glow = Neon(0x9CF05C);

    protected override CarShape Shape => new()
    {
        HalfWidth = .96f, Length = (-1.8f, 1.9f), Belt = .9f, Roof = 1.7f, Wedge = .1f,
        Cabin = (-.6f, 1), Top = (-.2f, .6f), WheelRadius = .33f, Axles = (-1.1f, 1.2f),
    };

    protected override void Dress(CarParts car)
    {
        var mesh = car.Mesh;
        mesh.Lathe(new(0, .8f, -.25f), [(1, 0), (1.05f, .1f), (.82f, .18f), (.76f, .24f), (.68f, .55f), (.42f, .8f), (.05f, .9f)],
            [Steel, Steel, Glow, Glass(0x46C3E8)], 14, Caps.Top);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * .52f, 1.08f, .75f), new(side * .52f, 1.08f, 1.85f)], .14f, Steel, .3f, 8)
                .Tube([new(side * .52f, 1.08f, 1.8f), new(side * .52f, 1.08f, 2.25f)], .24f, Neon(0xFF9416), .02f, 8)
                .Box(new(side * .52f, 1.25f, 1.5f), new(.08f, .45f, .65f), Paint(car.Accent), taper: new(1, .35f));
        }
        mesh.Tube([new(0, 1.65f, -.25f), new(0, 2, -.25f)], .025f, Steel, sides: 4).Ball(new(0, 2.05f, -.25f), new(.11f), Glow, 0);
    }
}
