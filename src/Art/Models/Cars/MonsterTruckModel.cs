using static Engine.Finish;

namespace Art;

/// <summary>A small pickup high up on wheels that are far too large for it, with flames on the bonnet.</summary>
sealed class MonsterTruckModel() : StockCarModel("monster truck")
{
    static readonly Finish Steel = Satin(0xC9CFD8), Flame = Paint(0xFFC62E);

    protected override CarShape Shape => new()
    {
        HalfWidth = .98f, Length = (-1.95f, 1.95f), Belt = 1, Roof = 1.62f, Lift = .85f,
        Cabin = (-.55f, .9f), Top = (-.42f, .4f), WheelRadius = .76f, WheelWidth = 2.2f, Axles = (-1.25f, 1.25f), Rack = (1.9f, -.9f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.12f, .86f));
        var mesh = car.Mesh;
        mesh.Box(new(0, -.3f, 0), new(1, .55f, 2.9f), 0x2E3038);
        mesh.Flat(Side.Lying(new(0, Shape.Belt + .01f, 1.2f), 1.44f, 1.05f), 0x2E3038);
        mesh.Tube([new(-.68f, 1, .75f), new(-.6f, 1.75f, .68f), new(.6f, 1.75f, .68f), new(.68f, 1, .75f)], .07f, Steel, sides: 5);
        foreach (var x in new[] { -.42f, 0, .42f })
        {
            mesh.Box(new(x, 1.78f, .66f), new(.26f, .2f, .13f), Lamp(0xFFF6D0));
            mesh.Triangle(new(x + .24f, .965f, -1.72f), new(x - .24f, .965f, -1.72f), new(x, .985f, -.92f - Math.Abs(x) * .6f), Flame);
        }
    }
}
