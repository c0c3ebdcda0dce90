namespace Art;

/// <summary>What those bring along who stay for the night.</summary>
static class Camp
{
    /// <summary>Open to the south.</summary>
    public static Prop Tent(Finish cloth) => new("tent", mesh => mesh
        .Extrude([new(-1.5f, 0), new(1.5f, 0), new(0, 2.1f)], -1.4f, 1.4f, cloth.Shade(1.12f), .05f, cloth)
        .Triangle(new(-.6f, 0, 1.42f), new(.6f, 0, 1.42f), new(0, 1.6f, 1.42f), 0x39304A)
        .Box(new(0, 2.05f, 0), new(.12f, .12f, 3.2f), 0xFFF4DF));

    public static readonly Prop Fire = new("campfire", mesh =>
    {
        for (var i = 0; i < 7; i++)
            mesh.Rock(new(MathF.Cos(i * .9f) * .75f, .1f, MathF.Sin(i * .9f) * .75f), new(.3f, .24f, .3f), 0x8C8496, i, .2f, 0);
        mesh.Lathe(default, [(.35f, 0), (.5f, .3f), (.28f, .75f), (0, 1.25f)], [Finish.Neon(0xFF5A1E), Finish.Neon(0xFF8A1E), Finish.Neon(0xFFC62E)], 6);
    })
    {
        Life = () => [Fx.Smoke(Color.Hex(0xE8E0E0), .7f).Always().At(0, 1.2f)],
    };

    /// <summary>It came for a weekend, some years ago.</summary>
    public static Prop Caravan(Finish stripe) => new("caravan", mesh =>
    {
        mesh.Box(new(0, .35f, 0), new(5.6f, 2.4f, 2.5f), Finish.Satin(0xDCE2EC), .6f).Box(new(0, 1.05f, 0), new(5.64f, .3f, 2.54f), stripe, .1f)
            .Box(new(-1, 2.7f, 0), new(1, .25f, .8f), 0xFFFFFF).Box(new(-3.3f, .4f, 0), new(1.4f, .12f, .12f), 0x59606E);
        using (mesh.At(z: 1.25f))
            mesh.Panel(Side.Upright(new(-1.5f, 1.45f, 0), 1.2f, .65f), Finish.Lamp(0xFFE2A0), .2f)
                .Panel(Side.Upright(new(1.2f, .5f, .03f), .9f, 1.65f), stripe, .25f);
        using (mesh.At(-.4f, .42f, 1.2f, turn: 90))
            mesh.Axle(default, .42f, .3f, 0x33343C, 10, cap: 0xE6EAF0);
    });
}
