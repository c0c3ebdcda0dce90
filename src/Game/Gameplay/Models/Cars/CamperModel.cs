using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>A home on wheels, its bunk over the cabin.</summary>
sealed class CamperModel() : CarModel("camper")
{
    static readonly Finish Wall = Satin(0xFBF6EA), Roof = Satin(0xFFFFFF), Window = Glass(0x2B5C8C);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1.08f, Length = (-2.9f, 2.5f), Belt = 1.12f, Roof = 1.95f, Wedge = 0, Lean = .05f,
        Cabin = (.4f, 1.8f), Top = (.5f, 1.25f), WheelRadius = .43f, Axles = (-1.75f, 1.6f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.16f, .84f));
        var mesh = car.Mesh;
        mesh.Loft(
            [CarParts.Outline(.75f, 1.16f, -2.95f, .45f, .2f), CarParts.Outline(2.45f, 1.18f, -2.95f, .45f, .2f),
                CarParts.Outline(2.6f, 1.08f, -2.85f, .35f, .2f)],
            [Wall, Roof], Caps.Top);
        mesh.Loft(
            [CarParts.Outline(2f, 1.08f, .2f, 1.5f, .25f), CarParts.Outline(2.12f, 1.14f, .2f, 1.66f, .3f),
                CarParts.Outline(2.48f, 1.14f, .2f, 1.6f, .3f), CarParts.Outline(2.62f, 1.04f, .2f, 1.44f, .25f)],
            [Wall, Wall, Roof]);
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * 1.18f, z: 1.25f, turn: -90 * side))
            {
                mesh.Flat(Side.Upright(new(0, 1.1f, .005f), 3.1f, .26f), Paint(car.Body));
                mesh.Flat(Side.Upright(new(0, .98f, .005f), 3.1f, .08f), Paint(car.Accent));
                foreach (var x in new[] { -.85f, .85f })
                    mesh.Panel(Side.Upright(new(x, 1.56f, 0), .95f, .56f), Window, .12f);
            }
            mesh.Flat(Side.Lying(new(side * .84f, 2.612f, 1.25f), .2f, 2.9f), Paint(car.Body));
        }
        using (mesh.At(z: 2.95f))
        {
            mesh.Flat(Side.Upright(new(0, 1.1f, .005f), 1.9f, .26f), Paint(car.Body));
            mesh.Panel(Side.Upright(new(0, 1.56f, 0), 1.3f, .56f), Window, .12f);
        }
        mesh.Box(new(.28f, 2.58f, .7f), new(.7f, .2f, .7f), 0xD5DAE2, .05f);
        mesh.Box(new(-.34f, 2.58f, 1.9f), new(.9f, .08f, 1.3f), Glass(0x27509A));
    }
}
