using static Engine.Finish;

namespace Art;

/// <summary>A small home on wheels, its bunk over the cabin.</summary>
sealed class CamperModel() : StockCarModel("camper")
{
    const float Wide = 1.08f, Tail = 2.3f, Middle = 1;

    static readonly Finish Wall = Satin(0xFBF6EA), Roof = Satin(0xFFFFFF), Window = Glass(0x2B5C8C);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1, Length = (-2.25f, 2.25f), Belt = 1.08f, Roof = 1.85f, Wedge = 0, Lean = .05f,
        Cabin = (.25f, 1.55f), Top = (.35f, 1.05f), WheelRadius = .41f, Axles = (-1.35f, 1.42f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.16f, .84f));
        var mesh = car.Mesh;
        mesh.Loft(
            [car.Outline(.85f, Wide - .02f, -Tail, .3f, .2f), car.Outline(2.3f, Wide, -Tail, .3f, .2f),
                car.Outline(2.45f, Wide - .1f, .1f - Tail, .2f, .2f)],
            [Wall, Roof], Caps.Top);
        mesh.Loft(
            [car.Outline(1.9f, .98f, .05f, 1.25f, .25f), car.Outline(2, 1.04f, .05f, 1.4f, .3f),
                car.Outline(2.33f, 1.04f, .05f, 1.35f, .3f), car.Outline(2.47f, .94f, .05f, 1.2f, .25f)],
            [Wall, car.Body, car.Body]);
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * Wide, z: Middle, turn: -90 * side))
            {
                mesh.Flat(Side.Upright(new(0, 1.1f, .005f), 2.2f, .26f), car.Body);
                mesh.Flat(Side.Upright(new(0, .98f, .005f), 2.2f, .08f), Paint(car.Accent));
                foreach (var x in new[] { -.55f, .55f })
                    mesh.Panel(Side.Upright(new(x, 1.52f, 0), .8f, .52f), Window, .12f);
            }
            mesh.Flat(Side.Lying(new(side * .76f, 2.462f, Middle), .22f, 2.1f), car.Body);
        }
        using (mesh.At(z: Tail))
        {
            mesh.Flat(Side.Upright(new(0, 1.1f, .005f), 1.75f, .26f), car.Body);
            mesh.Panel(Side.Upright(new(0, 1.52f, 0), 1.2f, .52f), Window, .12f);
        }
        mesh.Box(new(.22f, 2.43f, .45f), new(.6f, .14f, .6f), 0xD5DAE2, .05f);
        mesh.Box(new(-.1f, 2.43f, 1.5f), new(.9f, .08f, .95f), Glass(0x27509A));
    }
}
