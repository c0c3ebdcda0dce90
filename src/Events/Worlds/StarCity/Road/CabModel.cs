using static Engine.Finish;

namespace Events;

/// <summary>Roxy's cab. It has fins, a meter that never stops, and no roof: that got lost near Orion.</summary>
/// <param name="driver">None: the seat is free for whoever is put in. Roxy lets June drive, for once.</param>
sealed class CabModel(PersonLook? driver = null) : CarModel("cab")
{
    static readonly Finish White = Satin(0xFFF8EC), Yellow = Paint(0xFFC62E), Ink = 0x1B2545, Red = Satin(0xF0453A);

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        using (mesh.At(y: .62f))
        {
            mesh.Loft(
                [
                    Ring.Rectangle(-.2f, -.7f, .7f, -1.6f, 1.6f, .5f), Ring.Rectangle(.1f, -1.02f, 1.02f, -2.05f, 2, .6f),
                    Ring.Rectangle(.5f, -1.02f, 1.02f, -2, 2.05f, .6f), Ring.Rectangle(.72f, -.88f, .88f, -1.7f, 1.85f, .55f),
                ], [White, Yellow, Yellow], Caps.Both, Yellow);
            mesh.Slab(-.68f, .68f, -.3f, 1.1f, .7f, .05f, .3f, Ink).Box(new(0, .7f, .95f), new(1.2f, .5f, .3f), Red, .1f)
                .Quad(new(-.7f, .7f, -.5f), new(.7f, .7f, -.5f), new(.6f, 1.25f, -.25f), new(-.6f, 1.25f, -.25f), Glass(0x9CE8FF))
                .Quad(new(.7f, .7f, -.5f), new(-.7f, .7f, -.5f), new(-.6f, 1.25f, -.25f), new(.6f, 1.25f, -.25f), Glass(0x9CE8FF));
            if (driver is not null)
                mesh.Person(driver, Move.Ride, 0, .3f, 0, -.15f);
            foreach (var side in new[] { -1, 1 })
            {
                Checkers(mesh, side);
                using (mesh.At(side * .95f, .5f, 1.05f, turn: 90))
                    mesh.Extrude([new(-.5f, 0), new(.9f, 0), new(1.3f, 1.1f), new(.8f, .9f)], -.07f, .07f, Red, .03f);
                mesh.Ball(new(side * .64f, .34f, -1.98f), new(.22f, .2f, .14f), Lamp(0xFFF3C0), 2);
            }
            mesh.Box(new(0, .72f, -1.15f), new(1, .34f, .34f), Lamp(0xFFF3C0), .06f);
        }
    }

    protected override CarWheelSet MakeWheels() => new([]);

    static void Checkers(MeshBuilder mesh, int side)
    {
        for (var i = 0; i < 12; i++)
        {
            var (low, from, to) = (.18f + i % 2 * .13f, side * (1.35f - i * .22f), side * (1.13f - i * .22f));
            mesh.Quad(new(side * 1.035f, low, from), new(side * 1.035f, low, to), new(side * 1.035f, low + .13f, to), new(side * 1.035f, low + .13f, from), Ink);
        }
    }
}
