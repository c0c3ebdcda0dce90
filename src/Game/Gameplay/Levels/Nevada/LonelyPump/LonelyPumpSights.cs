using Engine;

namespace Game;

/// <summary>What only <see cref="LonelyPump"/> has.</summary>
static class LonelyPumpSights
{
    public static readonly Prop LastGas = RoadSigns.Billboard("LAST GAS", "FOR 83 MILES", SignColors.Yellow, SignColors.Red);

    /// <summary>It made it to the pump, but no further.</summary>
    public static readonly Prop Wreck = new("wreck", mesh =>
    {
        using (mesh.At(y: -.22f, pitch: -3, roll: 5))
            Cars.Pickup.Build(mesh, 0x3C9C98, 0xA8583A);
        mesh.Rock(new(1.1f, 0, 1.6f), new(.7f, .35f, .9f), 0xEDB27C, 5).Rock(new(-1, 0, -1.4f), new(.6f, .3f, .8f), 0xEDB27C, 8);
    });

    /// <summary>He has tried every car since Tuesday.</summary>
    public static readonly Prop Hitchhiker = new("hitchhiker", mesh => mesh
        .Person(15, Move.Wave, 0, 0, 205).Box(new(1, 0, .3f), new(.95f, .7f, .35f), 0xC8502E, .08f).Box(new(1, .7f, .3f), new(.35f, .1f, .1f), 0x5A3426));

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
                mesh.Tube([new(x, height, z), new(x, height - .6f, z - apart / 3), new(x, height - .6f, z - apart * 2 / 3), new(x, height, z - apart)], .035f,
                    0x5A4450, sides: 3);
        }
    });
}
