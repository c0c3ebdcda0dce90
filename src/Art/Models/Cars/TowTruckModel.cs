using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A striped boom with a hook behind the cabin, and a beacon on it.</summary>
sealed class TowTruckModel() : StockCarModel("tow truck")
{
    static readonly Finish Boom = Satin(0xFFC62E), Dark = 0x2E3038, Steel = Satin(0xC9CFD8);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1.04f, Length = (-2.15f, 2.25f), Belt = 1.1f, Roof = 1.9f,
        Cabin = (-.25f, 1.3f), Top = (-.15f, .85f), WheelRadius = .45f, Axles = (-1.3f, 1.42f), Rack = (2.05f, .6f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Accent, (.12f, .86f));
        car.Doors(-.2f, 1.05f);
        var mesh = car.Mesh;
        mesh.Box(new(0, Shape.Roof, -.35f), new(1.1f, .16f, .3f), Lamp(0xFF9416), .05f);
        mesh.Flat(Side.Lying(new(0, Shape.Belt + .01f, 1.15f), 1.6f, 1.6f), Dark);
        mesh.Axle(new(0, Shape.Belt + .2f, .62f), .24f, .9f, Steel, 8, cap: Dark);
        Vector3 tip = new(0, 2.25f, 1.95f);
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 foot = new(side * .6f, Shape.Belt, .55f);
            for (var stripe = 0; stripe < 4; stripe++)
                mesh.Tube([Vector3.Lerp(foot, tip, stripe / 4f), Vector3.Lerp(foot, tip, (stripe + 1) / 4f)], .12f, stripe == 2 ? Dark : Boom, sides: 4);
        }
        mesh.Tube([tip, tip with { Y = 1.7f }], .03f, Dark, sides: 4)
            .Tube([new(0, 1.75f, 1.95f), new(0, 1.5f, 1.85f), new(0, 1.34f, 2), new(0, 1.5f, 2.15f)], .07f, Satin(0xE8392F), sides: 4);
    }
}
