using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The ride to the city, in Roxy's cab. The fare is a form, and the wind has the copies.</summary>
static class StarCityWay
{
    static readonly Prop Copy = new("copy", mesh =>
    {
        mesh.Box(default, new(1, .03f, 1.35f), Lamp(0xF4F8FF), 0);
        for (var i = 0; i < 5; i++)
            foreach (var up in new[] { .035f, -.005f })
                mesh.Panel(Side.Lying(new(0, up, -.46f + i * .22f), .72f, .08f), i == 0 ? 0xF0453A : 0x9AB4D8, 0, 0);
    });

    /// <summary>A copy of the form that has come down on somebody's antennae.</summary>
    public static readonly Prop Speared = new("speared copy", mesh =>
    {
        using (mesh.At(0, -.02f, -.1f, 186, .62f, -30, -5))
            Copy.AddTo(mesh, 0, 0);
    });

    public static readonly EventWay Way = new(new(0x0A1236, 0x1E6A96), new(new(0xFFDE4A, 0xF59A12), new(0xFFE08A, 0xFF6A3C), 0xC8708A, MeterTrim.Checks))
    {
        Land = null, Road = Lamp(0x1E86B8), Marks = Neon(0x8CF4FF), Litter = Copy,
        Horizon = new("space", mesh =>
        {
            var random = new Random(4);
            for (var i = 0; i < 170; i++)
                mesh.Ball(new(random.NextSingle() * 130 - 65, random.NextSingle() * 90 - 42, -30 - random.NextSingle() * 20), new(.07f + MathF.Pow(random.NextSingle(), 4) * .3f),
                    Neon(i % 4 == 0 ? 0xFFD9A0 : 0xFFFFFF), 0);
            using (mesh.At(-13, 10, -12, pitch: -14, roll: -18))
                mesh.Ball(default, new(4.2f), Lamp(0xFF9A6E), 3).Loft([Ring.Circle(0, 7.4f, 48), Ring.Circle(.05f, 5.6f, 48)], [Lamp(0xFFE9C0)], Caps.None)
                    .Loft([Ring.Circle(.05f, 5.6f, 48), Ring.Circle(0, 7.4f, 48)], [Lamp(0xFFE9C0)], Caps.None);
            mesh.Ball(new(17, 15, -16), new(2.1f), Lamp(0xB48AF0), 3);
        }),
    };

    static readonly Prop[] Flying = [.. Saucers.Models.Select((saucer, i) => new Prop(saucer.Name, mesh => saucer.Build(mesh, CarPaint.All[i * 2 + 1].Body, Color.White)))];

    /// <summary>The traffic on the event's invitation. Nobody here has ever signaled.</summary>
    public static readonly Prop Rush = new("rush hour", mesh =>
    {
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                Buoy.Prop.AddTo(mesh, side * 6.2f, 2 - i * 6, 0, 1.2f, -.4f);
        foreach (var (i, (x, y, z)) in new[] { (-9.5f, 1.6f, -9f), (10.5f, 3.4f, -12), (-15, 12.5f, -24), (15, -2.5f, -14) }.Index())
            Moons.Gardens[i % 3].AddTo(mesh, x, z, i * 50, 1.5f, y);
        Moons.Green.AddTo(mesh, 17, -40, 0, 1.2f, 14);
    })
    {
        Life = () => [.. Flying.Select((saucer, i) =>
            new Node("saucer") { saucer.Moving().Scaled(1.5f).Swaying(Vector3.UnitZ, 9, 2.3f + i) }.At(0, 8.5f + i * 2.4f, -20).Circling(new(12 + i * 2, 7), 15 + i * 4, i * 130))],
    };
}
