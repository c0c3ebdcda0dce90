using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A chubby tank whose gun holds nothing but a cork. Its turret is a model of its own, since it looks around.</summary>
sealed class ToyTank(string name, Action<MeshBuilder> onTop) : CarModel(name)
{
    const float Size = .86f, Track = 1.36f, Hub = .46f;

    static readonly float[] Axles = [.98f, 0, -.98f];

    static readonly Finish Rubber = 0x34353F, Link = 0x53556A, Steel = Satin(0xB9C2D0), Any = Paint(new Finish(Color.White) { Tinted = true });

    /// <summary>Where the turret sits.</summary>
    static readonly Vector3 Neck = new Vector3(0, 1.24f, .12f) * Size;

    /// <summary>Where the cork comes out, seen from the middle of the car.</summary>
    public static readonly Vector3 Muzzle = new Vector3(0, 1.75f, -2.6f) * Size;

    static readonly Prop Barrel = new("cork gun", mesh =>
    {
        using (mesh.At(scale: Size))
            Cannon(mesh, Any);
    });

    public override CarGun Gun { get; } = new(new($"{name} turret", mesh =>
    {
        using (mesh.At(scale: Size))
            Dome(mesh, Any, onTop);
    }) { IsLively = true }, Barrel, Neck, Muzzle - Neck);

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        Finish paint = Paint(body), dark = Satin(body).Shade(.78f);
        using (mesh.At(scale: Size))
        {
            foreach (var side in new[] { -1, 1 })
                Chain(mesh, side * 1.02f, paint);
            mesh.Loft(
                [
                    Ring.Rectangle(.35f, -.72f, .72f, -1.75f, 1.75f, .2f, 2), Ring.Rectangle(.6f, -.78f, .78f, -1.95f, 1.9f, .3f, 2),
                    Ring.Rectangle(1.08f, -.78f, .78f, -1.8f, 1.85f, .34f, 2), Ring.Rectangle(1.28f, -.68f, .68f, -1.5f, 1.65f, .34f, 2),
                ], [dark, paint, paint], Caps.Top, paint);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .5f, .86f, -1.86f), new(.2f, .2f, .12f), Lamp(0xFFF3C0), 1)
                    .Tube([new(side * .45f, 1.1f, 1.75f), new(side * .45f, 1.7f, 1.95f)], .1f, Steel, sides: 6);
            if (!withWheels)
                return;
            foreach (var side in new[] { -1, 1 })
                foreach (var ahead in Axles)
                    Wheel(mesh, new(side * Track, Hub, -ahead));
            using (mesh.At(0, 1.24f, .12f))
            {
                Dome(mesh, paint, onTop);
                Cannon(mesh, paint);
            }
        }
    }

    protected override CarWheelSet MakeWheels()
    {
        var wheel = new Prop($"{Name} wheel", mesh =>
        {
            using (mesh.At(scale: Size))
                Wheel(mesh, default);
        }) { IsLively = true, TurnsOver = true };
        return new([.. Axles.Select(ahead => new CarAxle(ahead * Size, Track * Size, Hub * Size, wheel))]);
    }

    static void Wheel(MeshBuilder mesh, Vector3 center) => mesh.Axle(center, .36f, .12f, 0xFFFFFF, 8, 0, Steel);

    static void Chain(MeshBuilder mesh, float x, Finish paint)
    {
        using (mesh.At(x, turn: 90))
            mesh.Extrude(
                [
                    new(-1.35f, .02f), new(1.35f, .02f), new(1.86f, .28f), new(1.95f, .62f), new(1.7f, .95f), new(-1.7f, .95f), new(-1.95f, .62f),
                    new(-1.86f, .28f),
                ], -.32f, .32f, Rubber, .09f, Rubber);
        for (var i = -1; i <= 1; i++)
            foreach (var end in new[] { -1, 1 })
                mesh.Box(new(x, .42f + i * .2f, end * 1.88f), new(.66f, .06f, .12f), Link, 0);
        mesh.Box(new(x, 1, 0), new(.84f, .16f, 3.5f), paint, .07f);
    }

    static void Dome(MeshBuilder mesh, Finish paint, Action<MeshBuilder> onTop)
    {
        mesh.Lathe(default, [(.82f, 0), (.98f, .1f), (1, .34f), (.86f, .62f), (.52f, .8f), (.1f, .84f)], [Toy.Cream, paint], 16, Caps.Top);
        onTop(mesh);
    }

    static void Cannon(MeshBuilder mesh, Finish paint)
    {
        using (mesh.At(0, .38f, -.85f, pitch: -6))
            mesh.Tube([new(0, 0, .1f), new(0, 0, -1.3f)], .17f, paint, sides: 8).Tube([new(0, 0, -1), new(0, 0, -1.4f)], .25f, Toy.Cream, sides: 10)
                .Tube([new(0, 0, -1.36f), new(0, 0, -1.62f)], .17f, 0xC98A4B, .14f, 8);
    }
}
