using static Engine.Finish;

namespace Offers;

/// <summary>A car with a window for each perk: the dearer, the longer.</summary>
/// <param name="Body">Three colours of lacquer and metal.</param>
sealed record Limousine(int Panes, int Body, int Shade, int Trim)
{
    public const float Nose = 1.2f, Pane = 1.02f, Tail = .95f;

    public float Length => Nose + Panes * Pane + Tail;

    /// <summary>Seen from its left side, with its nose at 0.</summary>
    public Mesh Mesh => Stages.Model($"limousine of {Panes}", mesh =>
    {
        Finish paint = Paint(Body), shade = Paint(Shade), chrome = Paint(Trim), tyre = 0x20232E;
        const float half = .85f;
        mesh.Extrude([new(.1f, .34f), new(Length - .06f, .34f), new(Length, .66f), new(Length - .06f, 1.12f), new(.9f, 1.16f), new(.2f, 1.02f), new(0, .84f), new(0, .5f)],
            -half, half, paint, .1f);
        mesh.Extrude([new(Nose - .42f, 1.1f), new(Length - .36f, 1.1f), new(Length - .74f, 2.16f), new(Length - .86f, 2.22f), new(Nose + .02f, 2.22f), new(Nose - .1f, 2.16f)],
            -half + .05f, half - .05f, paint, .1f);
        mesh.Box(new(Length / 2, .3f, 0), new(Length - .1f, .16f, half * 2 + .06f), shade, .04f);
        mesh.Box(new(Length / 2, .96f, half - .01f), new(Length - .3f, .06f, .06f), chrome, .02f);
        mesh.Box(new(Length / 2, .4f, half - .02f), new(Length - .12f, .26f, .05f), shade, .02f);
        for (var i = 0; i < Panes; i++)
            Door(mesh, Nose + (i + .5f) * Pane, half, shade, chrome);

        // The windows of the driver and of the trunk.
        mesh.Extrude([new(Nose - .33f, 1.2f), new(Nose - .03f, 1.2f), new(Nose - .03f, 2.07f), new(Nose - .07f, 2.07f)], half - .08f, half - .02f, Sign(0x2A1E6E), .01f);
        mesh.Extrude([new(Length - .9f, 1.2f), new(Length - .47f, 1.2f), new(Length - .79f, 2.07f), new(Length - .9f, 2.07f)], half - .08f, half - .02f, Sign(0x2A1E6E), .01f);

        foreach (var z in new[] { -half + .2f, half - .2f })
            mesh.Ball(new(.02f, .78f, z), new(.08f, .17f, .17f), Lamp(0xFFF6C0), 2);
        mesh.Box(new(Length - .01f, .72f, half - .2f), new(.08f, .22f, .3f), Lamp(0xFF3A2E), .02f);
        foreach (var x in new[] { -.04f, Length + .02f })
            mesh.Box(new(x, .36f, 0), new(.16f, .16f, half * 2 + .1f), chrome, .05f);
        foreach (var x in new[] { .72f, Length - .7f })
        {
            using (mesh.At(x, .36f, half - .06f, turn: 90))
                mesh.Axle(default, .44f, .1f, 0x14162A, 30, .02f);
            using (mesh.At(x, .36f, half, turn: 90))
                mesh.Axle(default, .36f, .26f, tyre, 30, .05f).Axle(new(-.1f, 0, 0), .27f, .1f, Satin(0xFFFFFF), 26, .02f).Axle(new(-.13f, 0, 0), .19f, .1f, chrome, 22, .03f)
                    .Axle(new(.1f, 0, 0), .27f, .1f, Satin(0xFFFFFF), 26, .02f).Axle(new(.13f, 0, 0), .19f, .1f, chrome, 22, .03f);
        }

        // A pennant, as presidents have it.
        mesh.Cylinder(new(.34f, 1, half - .12f), .02f, .62f, chrome, sides: 8, bevel: 0);
        mesh.Extrude([new(.36f, 1.3f), new(.8f, 1.38f), new(.7f, 1.48f), new(.8f, 1.58f), new(.36f, 1.6f)], half - .14f, half - .1f, Satin(0xE8392F), .01f);
    });

    static void Door(MeshBuilder mesh, float x, float half, Finish shade, Finish chrome) => mesh
        .Panel(Side.Upright(new(x, 1.16f, half - .05f), Pane - .05f, .98f), chrome, .14f, .03f)
        .Panel(Side.Upright(new(x, 1.2f, half - .01f), Pane - .14f, .9f), Sign(0x2A1E6E), .11f, .02f)
        .Box(new(x + .22f, .8f, half), new(.26f, .06f, .1f), chrome, .02f)
        .Box(new(x + Pane / 2, .42f, half - .01f), new(.025f, .5f, .03f), shade, 0);
}
