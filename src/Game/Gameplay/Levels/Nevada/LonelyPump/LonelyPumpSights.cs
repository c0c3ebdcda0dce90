using System.Numerics;

namespace Game;

/// <summary>What only <see cref="LonelyPump"/> has.</summary>
static class LonelyPumpSights
{
    /// <summary>The plan that somebody has scratched into the sand: one pump today, the whole highway tomorrow.</summary>
    public static readonly Prop SandPlan = new("sand plan", mesh =>
    {
        Finish groove = 0xA0684A;

        void Scratch(params ReadOnlySpan<(float X, float Up)> points)
        {
            for (var i = 1; i < points.Length; i++)
            {
                Vector3 from = new(points[i - 1].X, 0, -points[i - 1].Up), to = new(points[i].X, 0, -points[i].Up);
                var along = Vector3.Normalize(to - from) * .115f;
                Vector3 a = from - along, b = to + along, side = new(-along.Z, 0, along.X);
                mesh.Quad(a + side, b + side, b - side, a - side, groove);
            }
        }

        Scratch((-4.4f, 0), (4.5f, .1f));
        Scratch((-4, 0), (-3.9f, 1.6f), (-2.5f, 1.7f), (-2.4f, 0));
        Scratch((-2, 0), (-2.1f, 3), (-1.2f, 3.7f), (-.3f, 3.1f), (-.3f, 0));
        Scratch((-1.2f, 3.7f), (-1.2f, 4.6f), (-.4f, 4.3f), (-1.2f, 4));
        Scratch((.2f, 0), (.2f, 2.2f), (2, 2.3f), (2, 0));
        Scratch((2.4f, 0), (2.4f, 1.1f), (3.3f, 1.8f), (4.2f, 1.2f), (4.1f, 0));
        foreach (var (x, up) in new[]
            { (-3.5f, .9f), (-2.9f, .9f), (-1.6f, 2.4f), (-.8f, 2.4f), (-1.6f, 1.5f), (-.8f, 1.5f), (.7f, 1.4f), (1.4f, 1.4f) })
            Scratch((x - .12f, up), (x + .12f, up));
        Scratch((-1.4f, 0), (-1.4f, .8f), (-.9f, .8f), (-.9f, 0));
        mesh.Tube([new(4.7f, .08f, -.4f), new(5.2f, .08f, -1.6f), new(5.9f, .1f, -2.4f)], .09f, 0x8A5F3E, .05f, 4);
    });

    /// <summary>An old pickup that made it to the pump, but no further.</summary>
    public static readonly Prop Wreck = new("wreck", mesh =>
    {
        using (mesh.At(y: -.22f, pitch: -3, roll: 5))
            Cars.Pickup.Build(mesh, 0x3C9C98, 0xA8583A);
        mesh.Rock(new(1.1f, 0, 1.6f), new(.7f, .35f, .9f), 0xEDB27C, 5).Rock(new(-1, 0, -1.4f), new(.6f, .3f, .8f), 0xEDB27C, 8);
    });

    /// <summary>A hitchhiker who has tried every car since Tuesday.</summary>
    public static readonly Prop Hitchhiker = new("hitchhiker", mesh => mesh
        .Person(15, Move.Wave, 0, 0, 205).Box(new(1, 0, .3f), new(.95f, .7f, .35f), 0xC8502E, .08f)
            .Box(new(1, .7f, .3f), new(.35f, .1f, .1f), 0x5A3426));

    public static readonly Prop Yard = new("yard", mesh =>
    {
        Camp.Caravan(0x21B08A).AddTo(mesh, 0, -1, 8, 1.1f);
        Animals.Flamingo.AddTo(mesh, -3.4f, 2.2f, scale: .8f);
        Animals.Flamingo.AddTo(mesh, -2.2f, 2.9f, 170, .7f);
        mesh.Person(17, Move.Stretch, 2.6f, 2);
    })
    {
        Life = () => [.. Enumerable.Range(0, 3).Select(i => Animals.Hen.Moving().At(.3f, 0, 3.4f).Circling(new(1.6f, .9f), 7, i * 75))],
    };

    /// <summary>Poles with the wires between them, from its place to the north.</summary>
    public static readonly Prop Telegraph = new("telegraph", mesh =>
    {
        const float apart = 14, height = 6;
        for (var i = 0; i < 6; i++)
        {
            var z = -i * apart;
            mesh.Box(new(0, 0, z), new(.26f, height + .5f, .26f), 0x7A5236, 0).Box(new(0, height - .2f, z), new(2.2f, .2f, .16f), 0x7A5236, 0);
            foreach (var x in i < 5 ? new[] { -.9f, .9f } : [])
                mesh.Tube([new(x, height, z), new(x, height - .6f, z - apart / 3), new(x, height - .6f, z - apart * 2 / 3),
                    new(x, height, z - apart)], .035f,
                    0x5A4450, sides: 3);
        }
    });
}
