namespace Stories;

/// <summary>The beach of Private Beach, and Lily on it: she rests for two.</summary>
static class Sunbather
{
    /// <summary>Seen from the sea, with the cabins behind it.</summary>
    public static Vista Beach(this Stage stage) => stage.Vista(-10.4f, -26, yaw: 76);

    /// <summary>The camera would look through them.</summary>
    public static bool IsInTheWay(Node thing) => thing.Name is "private" or "bather" or "ice floe" or "sea stack";

    /// <returns>One of the 900 hats, which keeps her company.</returns>
    public static Node Settle(Stage stage)
    {
        var beach = stage.Beach();
        stage.Girl.TeleportTo(beach.Mark(.1f, 0, 110));
        stage.Girl.SetLayIdleAnimation();
        return beach.Put(HatAtSea.Floating.Moving(), 1.9f, .2f, -10, 1.2f, .2f);
    }
}
