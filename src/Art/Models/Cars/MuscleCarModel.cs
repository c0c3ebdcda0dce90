using static Engine.Finish;

namespace Art;

/// <summary>A long bonnet with a scoop, two stripes and a spoiler.</summary>
sealed class MuscleCarModel() : StockCarModel("muscle car")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = 1.02f, Length = (-2.2f, 2.3f), Belt = .92f, Roof = 1.38f, Wedge = .12f,
        Cabin = (-1.6f, .44f), Top = (-.92f, -.14f), WheelRadius = .39f, Axles = (-1.36f, 1.46f), Lean = .17f,
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.2f, .48f), (.53f, .9f));
        car.Doors(-.7f, .42f);
        var mesh = car.Mesh;
        foreach (var x in new[] { -.26f, .26f })
        {
            Stripe(mesh, x, .46f, 2.12f, Height(.46f), Height(2.12f), car.Accent);
            Stripe(mesh, x, -.86f, -.24f, Shape.Roof, Shape.Roof, car.Accent);
            Stripe(mesh, x, -2.05f, -1.6f, Height(-2.05f), Height(-1.6f), car.Accent);
        }
        mesh.Box(new(0, Height(1.2f) - .03f, -1.2f), new(.24f, .14f, .8f), car.Body.Shade(.8f), .05f, new(.8f, .7f));
        mesh.Box(new(0, Shape.Belt + .13f, 2.1f), new(1.9f, .08f, .34f), car.Body.Shade(.85f));
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .72f, Shape.Belt - .04f, 2.08f), new(.08f, .18f, .2f), car.Body.Shade(.7f));
    }

    /// <summary>The height of the sloping deck.</summary>
    float Height(float ahead) =>
        Shape.Belt - Shape.Wedge * (ahead - Shape.Length.Rear) / (Shape.Length.Nose - Shape.Length.Rear);

    static void Stripe(MeshBuilder mesh, float x, float rear, float nose, float rearHeight, float noseHeight, Finish finish)
    {
        const float half = .13f, lift = .012f;
        mesh.Flat(new(
            new(x - half, rearHeight + lift, -rear), new(x + half, rearHeight + lift, -rear),
            new(x + half, noseHeight + lift, -nose), new(x - half, noseHeight + lift, -nose)), Paint(finish));
    }
}
