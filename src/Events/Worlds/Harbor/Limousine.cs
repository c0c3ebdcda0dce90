using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Long, polite, and with room in the trunk.</summary>
sealed class Limousine() : CarModel("limousine")
{
    const float Size = 1.02f, WheelRadius = .42f, Track = .9f;

    static readonly Finish Chrome = Satin(0xE0E6F0), Rubber = 0x24252C, Pane = Glass(0x2B4668);
    static readonly float[] Axles = [1.45f, -1.45f];

    /// <summary>Whatever is put on it lies on the roof, not on the bonnet.</summary>
    public override Vector3? Rack => new Vector3(0, 1.94f, .6f) * Size;

    public override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        using (mesh.At(scale: Size))
        {
            Body(mesh, Paint(body));
            Nose(mesh);
            foreach (var side in new[] { -1, 1 })
                Wing(mesh, side, Paint(accent), withWheels);
        }
    }

    protected override CarWheelSet MakeWheels()
    {
        var wheel = new Prop("limousine wheel", mesh =>
        {
            using (mesh.At(scale: Size))
                Wheel(mesh);
        }) { IsLively = true, TurnsOver = true };
        return new([.. Axles.Select(ahead => new CarAxle(ahead * Size, Track * Size, WheelRadius * Size, wheel))]);
    }

    /// <summary>A bonnet that narrows to the front, and a cabin with a hat of its own.</summary>
    static void Body(MeshBuilder mesh, Finish body)
    {
        mesh.Loft([Plan(.5f, .46f, -2.25f, -.4f), Plan(1.08f, .52f, -2.2f, -.3f), Plan(1.24f, .34f, -2.05f, -.3f)], [body], Caps.Top)
            .Loft([Plan(.45f, .8f, -.55f, 2.1f), Plan(1.14f, .84f, -.5f, 2.15f), Plan(1.22f, .78f, -.45f, 1.95f)], [body], Caps.Top)
            .Loft([Plan(1.18f, .74f, -.35f, 1.55f), Plan(1.74f, .64f, -.2f, 1.35f)], [Pane], Caps.None)
            .Loft([Plan(1.72f, .72f, -.3f, 1.45f), Plan(1.86f, .68f, -.24f, 1.38f), Plan(1.94f, .5f, -.05f, 1.2f)], [body.Shade(.92f)], Caps.Top);
        foreach (var x in new[] { -.7f, .7f })
            foreach (var z in new[] { -.22f, .55f, 1.36f })
                mesh.Box(new(x, 1.18f, z), new(.08f, .58f, .1f), body, 0);

        Vector3[] Plan(float y, float half, float nose, float tail) => Ring.Rectangle(y, -half, half, nose, tail, .26f, mesh.FromAfar ? 1 : 2);
    }

    static void Nose(MeshBuilder mesh)
    {
        mesh.Box(new(0, .52f, -2.28f), new(.62f, .72f, .14f), Chrome, .05f).Box(new(0, .44f, -2.42f), new(1.9f, .13f, .12f), Chrome, 0)
            .Box(new(0, .44f, 2.34f), new(1.7f, .13f, .12f), Chrome, 0);
        if (mesh.FromAfar)
            return;
        mesh.Ball(new(0, 1.36f, -2.18f), new(.08f, .14f, .08f), Satin(0xFFD24A), 0);
        for (var i = -1; i <= 1; i++)
            mesh.Box(new(i * .16f, .56f, -2.36f), new(.05f, .62f, .03f), 0x39404F, 0);
        using (mesh.At(0, .86f, 2.22f, pitch: 78))
            mesh.Lathe(default, [(.36f, -.1f), (.4f, 0), (.36f, .1f)], [Rubber], 12, Caps.Bottom | Caps.Top, cap: 0xFFF6E4);
    }

    /// <summary>Fenders sweep over the wheels, and a running board joins them.</summary>
    static void Wing(MeshBuilder mesh, int side, Finish wing, bool withWheels)
    {
        mesh.Ball(new(side * .62f, 1, -2), new(.21f, .21f, .26f), Chrome, 1).Ball(new(side * .62f, 1, -2.14f), new(.18f, .18f, .14f), Lamp(0xFFF0B0), 1)
            .Box(new(side * .9f, .38f, .15f), new(.46f, .12f, 1.5f), Rubber, 0).Box(new(side * .62f, .78f, 2.2f), new(.16f, .2f, .1f), Lamp(0xF0281E), 0);
        var steps = mesh.FromAfar ? 3 : 5;
        Vector2[] front = [new(-2.35f, .42f), .. Arc(-1.45f, .88f, 175, 40, steps), new(-.5f, .42f)],
            rear = [new(.75f, .42f), .. Arc(1.45f, .8f, 150, 8, steps), new(2.28f, .42f)];
        using (mesh.At(side * .86f, 0, 0, turn: 90))
            mesh.Extrude(front, -.24f, .24f, wing, .08f).Extrude(rear, -.24f, .24f, wing, .08f);
        foreach (var ahead in Axles)
            if (withWheels)
                using (mesh.At(side * Track, WheelRadius, -ahead, turn: side < 0 ? 180 : 0))
                    Wheel(mesh);
    }

    /// <summary>The right one, with white walls. Its hub has corners, so that one sees it turn.</summary>
    static void Wheel(MeshBuilder mesh) => mesh.Axle(default, WheelRadius, .3f, Rubber, 14, .05f, 0xFFF6E4).Axle(new(.04f, 0, 0), .23f, .3f, Chrome, 5, .03f);

    static IEnumerable<Vector2> Arc(float middle, float radius, float from, float to, int steps) => Enumerable.Range(0, steps + 1)
        .Select(step => float.DegreesToRadians(float.Lerp(from, to, (float)step / steps)))
        .Select(angle => new Vector2(middle + MathF.Cos(angle) * radius, .42f + MathF.Sin(angle) * radius));
}
