using static Engine.Finish;

namespace Stories;

/// <summary>A black and white car with a star on each door, and lamps that nobody can overlook.</summary>
sealed class PoliceCarModel() : StockCarModel("police car")
{
    /// <summary>From the middle of the car to its lamps.</summary>
    public const float LampAside = .42f, LampHeight = 1.75f;

    protected override CarShape Shape => CarShape.Sedan;

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.1f, .48f), (.53f, .9f));
        car.Doors(-1.05f, -.25f, .7f);
        var (mesh, navy) = (car.Mesh, Paint(0x2A3F8A));
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * .985f, 0, .17f, turn: side * 90))
                mesh.Panel(Side.Upright(new(0, .5f, 0), 1.7f, .27f), navy, .05f, .014f);
            mesh.Box(new(side * .4f, Shape.Roof + .04f, .3f), new(.54f, .2f, .32f), Lamp(side < 0 ? 0xFF2040 : 0x2A5CFF), .07f);
        }
        mesh.Flat(Side.Lying(new(0, .93f, -1.55f), 1.3f, .8f), navy).Box(new(0, Shape.Roof, .3f), new(1.36f, .08f, .34f), 0x2B2C33, .03f)
            .Box(new(0, Shape.Roof + .06f, .3f), new(.2f, .15f, .28f), Satin(0xE8EEF8), .04f);
    }
}
