namespace Stories;

/// <summary>The beach of Private Beach, and Lily on it: she rests for two.</summary>
static class Sunbather
{
    /// <summary>Seen from the sea, with the cabins behind it.</summary>
    public static Vista Beach(this Stage stage) => stage.Vista(-10.4f, -26, yaw: 76);

    /// <summary>Things of the level that stand between the camera and Lily.</summary>
    public static bool IsInTheWay(Node thing) => thing.Name is "private" or "bather" or "ice floe" or "sea stack";

    /// <summary>A light patch of sand, with a path that June has worn into it since Tuesday.</summary>
    public static readonly Prop Sand = new("trodden sand", mesh =>
    {
        mesh.Loft([Ring.Shape(.02f, 36, i => 2.9f + .16f * MathF.Sin(i * 1.1f)), Ring.Shape(.05f, 36, i => 2.7f + .14f * MathF.Sin(i * 1.1f))], [0xDCC08C], Caps.Top, 0xF6E6C4);
        const int steps = 22;
        for (var step = 0; step < steps; step++)
            using (mesh.At(turn: step * 360f / steps))
                mesh.Ball(new(1.65f + step % 2 * .28f, .052f, 0), new(.1f, .012f, .18f), 0xC49A5E, 2);
    });

    /// <returns>One of the 900 hats, which keeps her company.</returns>
    public static Node Settle(Stage stage)
    {
        var beach = stage.Beach();
        beach.Put(Sand.Standing(), -.1f, -.1f);
        stage.Girl.TeleportTo(beach.Mark(.1f, 0, 110));
        stage.Girl.SetLayIdleAnimation();
        return beach.Put(HatAtSea.Floating.Moving(), 1.05f, .75f, -10, 1.2f, .2f);
    }
}
