using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket FlashTrap = new("flash-trap", mesh => BuildFlashTrap(mesh), -24, 8);

    /// <summary>The speed camera. It also stands beside the road.</summary>
    public static void BuildFlashTrap(MeshBuilder mesh)
    {
        mesh.Cylinder(new(0, -1.15f, 0), .17f, .75f, Steel, sides: 18).Cylinder(new(0, -1.2f, 0), .42f, .12f, Dark, .34f, 20);
        mesh.Box(new(0, -.45f, 0), new(1.72f, 1.42f, 1.05f), Satin(0xF4F6FA), .16f);
        mesh.Box(new(0, .88f, .06f), new(1.9f, .2f, 1.3f), Satin(0xFFC62E), .08f);
        for (var i = 0; i < 7; i++)
            mesh.Quad(new(-.8f + i * .23f, -.4f, .535f), new(-.68f + i * .23f, -.4f, .535f), new(-.56f + i * .23f, -.2f, .535f),
                new(-.68f + i * .23f, -.2f, .535f), 0x2B2E38);
        using (mesh.Facing(-.22f, .26f, .5f))
        {
            mesh.Lathe(default, [(.56f, 0), (.56f, .16f), (.48f, .2f), (.44f, .13f)], [Dark, Dark, Chrome], 28, Caps.None);
            mesh.Lathe(new(0, .06f, 0), [(.45f, 0), (.38f, .07f), (.2f, .12f)], [Glass(0x1E5BC8), Glass(0x46C3E8)], 28, Caps.Top,
                cap: Lamp(0x9BE7FF));
        }
        mesh.Ball(new(-.38f, .42f, .68f), new(.09f, .07f, .02f), Lamp(0xFFFFFF), 2);
        mesh.Box(new(.56f, .08f, .5f), new(.36f, .56f, .14f), Dark, .05f).Box(new(.56f, .13f, .58f), new(.26f, .46f, .09f), Neon(0xFFF3B0), .04f);
        mesh.Ball(new(.56f, -.12f, .53f), new(.07f), Neon(0xFF3A2E), 2);
    }
}
