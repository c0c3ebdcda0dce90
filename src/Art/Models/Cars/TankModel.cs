using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A toy of a tank, no larger than a car. Its turret and gun are models of their own, since they move.</summary>
sealed class TankModel() : StockCarModel("tank")
{
    static readonly Vector3 Mouth = new(0, .42f, -2.3f);
    static readonly Finish Olive = Satin(0x6F8F4A), Chain = 0x33343C;

    static readonly Prop Turret = new("turret", mesh => mesh
        .Lathe(default, [(.78f, 0), (.86f, .2f), (.74f, .62f), (.5f, .74f)], [Olive], 14)
        .Cylinder(new(.18f, .72f, .12f), .26f, .12f, Olive.Shade(.8f), sides: 10));

    static readonly Prop Barrel = new("barrel", mesh => mesh
        .Tube([Mouth with { Z = -.5f }, Mouth], .12f, Olive.Shade(.85f), sides: 8)
        .Tube([Mouth + new Vector3(0, 0, .35f), Mouth], .18f, Chain, sides: 8));

    public override CarGun Gun { get; } = new(Turret, Barrel, new(0, 1.18f, .2f), Mouth);

    protected override CarShape Shape => new()
    {
        HalfWidth = .86f, Length = (-1.9f, 1.9f), Belt = 1.1f, Roof = 1.9f, Wedge = .22f,
        Cabin = (-.9f, .5f), Top = (-.7f, .3f), WheelRadius = .3f, Axles = (-1.2f, 1.2f),
    };

    protected override void Dress(CarParts car)
    {
        foreach (var side in new[] { -1, 1 })
        {
            car.Mesh.Box(new(side * .82f, 0, 0), new(.5f, .78f, 3.9f), Chain, .22f);
            car.Mesh.Box(new(side * .82f, .78f, 0), new(.56f, .14f, 3.5f), car.Body, .05f);
            for (var wheel = -1; wheel <= 1; wheel++)
                car.Mesh.Axle(new(side * 1.04f, .38f, wheel * 1.1f), .3f, .1f, Satin(0x9AA3B2), 8, .02f);
        }
    }
}
