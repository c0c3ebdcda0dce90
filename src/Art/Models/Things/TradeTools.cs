using static Engine.Finish;

namespace Art;

/// <summary>What people in each trade have in their hands, hung up by its upper end.</summary>
public static class TradeTools
{
    static readonly Finish Chrome = Polished(0xE2E9F4), Red = Satin(0xE8433C), Wood = Satin(0xD89A54), Cream = Satin(0xFFF3D8), Dark = Satin(0x2B2C3A);

    public static readonly Trinket Nozzle = Tool("nozzle", mesh => mesh
        .Box(new(.1f, 0, 0), new(.5f, 1.1f, .42f), Red, .1f)
        .Tube([new(.1f, 1, 0), new(.1f, 1.4f, 0), new(-.04f, 1.72f, 0), new(-.3f, 1.94f, 0)], .12f, Chrome, .1f, 12)
        .Tube([new(-.12f, .2f, 0), new(-.42f, .3f, 0), new(-.42f, .8f, 0), new(-.12f, .94f, 0)], .06f, Chrome, sides: 8)
        .Tube([new(.12f, .04f, 0), new(.16f, -.3f, 0)], .1f, Dark, sides: 10));

    public static readonly Trinket Plug = Tool("charger", mesh =>
    {
        mesh.Box(new(0, .2f, 0), new(.66f, .9f, .5f), Satin(0x2FB8C8), .14f).Box(new(0, 1.06f, 0), new(.5f, .22f, .4f), Cream, .06f)
            .Tube([new(0, .24f, 0), new(0, -.3f, 0)], .11f, Dark, sides: 10).Box(new(0, .46f, .25f), new(.2f, .4f, .04f), Lamp(0xFFE45C), .02f);
        foreach (var x in new[] { -.13f, .13f })
            mesh.Cylinder(new(x, 1.26f, 0), .06f, .5f, Chrome, sides: 10);
    });

    public static readonly Trinket Plunger = Tool("plunger", mesh => mesh
        .Lathe(new(0, -.3f, 0), [(.5f, 0), (.52f, .1f), (.47f, .36f), (.27f, .62f), (.12f, .74f)], [Red], 28)
        .Tube([new(0, .4f, 0), new(0, 2, 0)], .1f, Wood, sides: 12).Ball(new(0, 2.02f, 0), new(.13f), Wood, 2));

    public static readonly Trinket Sponge = Tool("sponge", mesh =>
    {
        mesh.Box(new(0, -.24f, 0), new(.9f, .66f, .5f), Satin(0xFFD23E), .16f).Box(new(0, .36f, 0), new(.94f, .12f, .54f), Satin(0x3E9BE8), .04f)
            .Tube([new(0, .46f, 0), new(0, 2, 0)], .09f, Satin(0x3E9BE8), sides: 12);
        foreach (var (x, y, size) in new[] { (-.3f, -.1f, .2f), (.06f, -.26f, .26f), (.36f, .04f, .18f) })
            mesh.Ball(new(x, y, .3f), new(size), Satin(0xF4FCFF), 2);
    });

    public static readonly Trinket Wrench = Tool("spanner", mesh => mesh
        .Tube([new(0, -.1f, 0), new(0, 1.4f, 0)], .15f, Chrome, sides: 12)
        .Tube(Form.Arc(new(0, 1.72f, 0), .3f, .3f, -230, 50), .13f, Chrome, sides: 10)
        .Axle(new(0, -.24f, 0), .26f, .24f, Chrome, 20, cap: Dark).Box(new(0, .3f, 0), new(.36f, .6f, .34f), Red, .1f));

    public static readonly Trinket Ketchup = Tool("ketchup", mesh => mesh
        .Lathe(new(0, -.3f, 0), [(.42f, 0), (.48f, .06f), (.48f, 1.2f), (.36f, 1.44f), (.2f, 1.5f)], [Red], 28)
        .Lathe(new(0, 1.16f, 0), [(.24f, 0), (.24f, .16f), (.08f, .66f), (.05f, .7f)], [Cream], 20)
        .Lathe(new(0, .06f, 0), [(.49f, 0), (.49f, .5f)], [Cream], 28, Caps.None));

    public static readonly Trinket RoomKey = Tool("room key", mesh =>
    {
        mesh.Tube(Form.Arc(new(0, 1.7f, 0), .26f, .26f, 0, 360), .07f, Polished(0xF5B83A), sides: 8).Tube([new(0, 1.44f, 0), new(0, .3f, 0)], .08f, Polished(0xF5B83A), sides: 8)
            .Box(new(.16f, .34f, 0), new(.24f, .12f, .08f), Polished(0xF5B83A), .02f).Box(new(.16f, .58f, 0), new(.18f, .12f, .08f), Polished(0xF5B83A), .02f);
        using (mesh.At(-.1f, -.3f, .1f, roll: 8))
            mesh.Box(default, new(.62f, .94f, .14f), Satin(0x1FB0A6), .1f).Box(new(0, .3f, .06f), new(.34f, .34f, .05f), Cream, .03f);
    });

    public static readonly Trinket Telephone = Tool("receiver", mesh => mesh
        .Tube([new(-.12f, -.1f, 0), new(.16f, .4f, 0), new(.16f, 1.2f, 0), new(-.12f, 1.7f, 0)], .16f, Dark, sides: 12)
        .Axle(new(-.2f, -.1f, 0), .3f, .3f, Dark, 20).Axle(new(-.2f, 1.7f, 0), .3f, .3f, Dark, 20));

    /// <summary>For trades without a tool of their own.</summary>
    public static readonly Trinket Bell = Tool("bell", mesh => mesh
        .Lathe(new(0, -.2f, 0), [(.5f, 0), (.44f, .16f), (.34f, .6f), (.2f, .8f), (.08f, .84f)], [Polished(0xF5B83A)], 28)
        .Ball(new(0, -.22f, 0), new(.13f), Dark, 2).Tube([new(0, .6f, 0), new(0, 1.8f, 0)], .1f, Wood, sides: 12));

    static Trinket Tool(string name, Action<MeshBuilder> build) => new(name, build, Yaw: -18, Pitch: 4);
}
