namespace Art;

/// <summary>What is painted on the road or worn into the ground. All of it is flat: cars and scenes pass over it.</summary>
static class GroundMarks
{
    /// <summary>Just above the road's own lines.</summary>
    public const float OnRoad = .075f;

    static readonly Finish White = 0xFFF6E0;

    /// <summary>The number of the highway in its shield, as wide as a lane.</summary>
    public static readonly Prop Shield = new("road shield", mesh =>
    {
        Finish dark = 0x4C5060;
        using (mesh.At(y: OnRoad, pitch: 90))
        {
            mesh.Extrude([new(0, -2.3f), new(1.15f, -1.3f), new(1.25f, .2f), new(1, 1), new(1.25f, 1.6f), new(.8f, 2.1f), new(0, 1.8f),
                new(-.8f, 2.1f), new(-1.25f, 1.6f), new(-1, 1), new(-1.25f, .2f), new(-1.15f, -1.3f)], -.005f, 0, White, .001f);
            mesh.Flat(Side.Upright(new(-.55f, -1.1f, .01f), .28f, 2.1f), dark);
            foreach (var y in new[] { -1.15f, -.15f })
                mesh.Panel(Side.Upright(new(.35f, y, 0), .9f, 1.2f), dark, .4f).Panel(Side.Upright(new(.35f, y + .33f, .01f), .36f, .54f), White, .17f);
        }
    });

    public static readonly Prop Crossing = new("crossing", mesh =>
    {
        for (var i = -3; i <= 3; i++)
            mesh.Flat(Side.Lying(new(i * .95f, OnRoad, 0), .55f, 2.4f), White);
    });

    /// <summary>Somebody has seen the prices too late.</summary>
    public static readonly Prop Skid = new("skid marks", mesh =>
    {
        var swerve = new RoadCourse([new(0, -5), new(.45f, -1.5f), new(-.4f, 2), new(.2f, 5)]);
        foreach (var wheel in new[] { -.7f, .7f })
            mesh.Lay(swerve, wheel - .13f, wheel + .13f, -5, 5, .06f, 0x4C5060);
    });

    /// <summary>Rings within each other, each by its radius.</summary>
    public static Prop Rings(Finish finish, float width, params float[] radii) => new("rings", mesh =>
    {
        foreach (var radius in radii)
            mesh.Loft([Ring.Circle(.01f, radius + width / 2, 28), Ring.Circle(.01f, radius - width / 2, 28)], [finish], Caps.None);
    });

    /// <summary>Two ruts through some points, from north to south.</summary>
    public static Prop Ruts(Finish finish, params RoadPoint[] points) => new("ruts", mesh =>
    {
        var trail = new RoadCourse(points);
        foreach (var wheel in new[] { -.75f, .75f })
            for (var z = points[0].Z; z < points[^1].Z; z++)
                mesh.Lay(trail, wheel - .2f, wheel + .2f, z, z + 1, 0, finish);
    });
}
