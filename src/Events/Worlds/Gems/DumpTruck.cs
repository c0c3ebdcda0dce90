using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Takes stones for a drive. All in its bed are of one colour, since they are a family.</summary>
sealed class DumpTruck(int load) : CarModel("dump truck")
{
    const float Size = .9f, Radius = .72f, Track = 1;

    static readonly Finish Rubber = 0x2F2C3C, Dark = 0x3E3A52, Cream = Satin(0xFFF4DC);

    static readonly Prop Wheel = new("dump truck wheel", mesh =>
    {
        using (mesh.At(scale: Size))
            mesh.Axle(default, Radius, .5f, Rubber, 14, .1f, Satin(0xFFC62E)).Axle(new(.04f, 0, 0), .3f, .5f, Cream, 8, .03f);
    }) { IsLively = true, TurnsOver = true };

    /// <summary>Which of the stones' colours the truck carries.</summary>
    public int Load => load;

    public override Vector3? Rack => new Vector3(0, 2.5f, .9f) * Size;

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        using var toy = mesh.At(scale: Size);
        var paint = Paint(body);
        if (withWheels)
            foreach (var axle in Wheels.Axles)
                foreach (var side in new[] { -1, 1 })
                    using (mesh.At(side * Track, Radius, -axle.Ahead / Size, turn: side < 0 ? 180 : 0, scale: 1 / Size))
                        axle.Wheel.AddTo(mesh, 0, 0);
        mesh.Box(new(0, .62f, 0), new(1.7f, .4f, 4.2f), Dark)
            .Box(new(0, .9f, -1.6f), new(2, 1.15f, 1.5f), paint, .18f).Box(new(0, 1.95f, -1.4f), new(1.7f, .8f, 1.1f), Glass(0x2B5C8C), .12f)
            .Box(new(0, 2.65f, -1.35f), new(1.9f, .22f, 1.35f), paint, .08f).Box(new(0, .95f, -2.38f), new(.7f, .4f, .1f), Dark, .04f);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .68f, 1.25f, -2.36f), new(.22f, .22f, .12f), Lamp(0xFFF3C0), 1);
        Bed(mesh, paint);
    }

    protected override CarWheelSet MakeWheels() =>
        new([.. from ahead in new[] { 1.35f, -1.25f } select new CarAxle(ahead * Size, Track * Size, Radius * Size, Wheel)]);

    void Bed(MeshBuilder mesh, Finish paint)
    {
        mesh.Loft([Ring.Rectangle(1, -.85f, .85f, -.5f, 2.1f, .2f, 2), Ring.Rectangle(2.05f, -1.22f, 1.22f, -.68f, 2.45f, .25f, 2),
            Ring.Rectangle(2.05f, -1.05f, 1.05f, -.5f, 2.28f, .2f, 2), Ring.Rectangle(1.7f, -1, 1, -.45f, 2.2f, .2f, 2)], [paint, Cream, Dark], Caps.Top, Dark);
        for (var i = 0; i < 9; i++)
            using (mesh.At(i % 3 * .62f - .62f, 2.05f + (i == 4 ? .34f : 0), i / 3 * .7f + .2f, i * 40, roll: i * 23 % 40 - 20))
                mesh.Jewel(.44f, Jewels.Colors[load], mesh.FromAfar ? 4 : 6);
    }
}
