using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket SoapGun = new("soap-gun", mesh =>
    {
        Finish blue = Satin(0x2E8BFF);
        using (mesh.At(roll: 90))
            mesh.Lathe(new(.12f, -1.5f, 0), [(.17f, 0), (.19f, .06f), (.17f, .14f), (.17f, 1.4f)], [PaleGold, Steel], 22);
        mesh.Box(new(-.1f, -.22f, 0), new(1.15f, .5f, .44f), blue, .12f);
        mesh.Lathe(new(-.05f, .24f, 0), [(.2f, 0), (.44f, .12f), (.48f, .6f), (.34f, .82f), (.16f, .88f)], [Glass(0xFFB8E0)], 28, Caps.Both,
            cap: PaleGold);
        mesh.Box(new(.66f, -.18f, 0), new(.52f, .26f, .3f), Wood, .08f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(.5f + i * .11f, -.2f, 0), new(.04f, .3f, .34f), Satin(0x7A4420), .01f);
        using (mesh.At(-.72f, -.16f, 0, roll: -20))
            mesh.Box(new(-.42f, -.34f, 0), new(1.1f, .5f, .3f), Wood, .12f, new(.9f, .9f));
        mesh.Tube(Form.Arc(new(-.1f, -.24f, 0), .22f, .24f, 180, 360, 10), .045f, PaleGold, sides: 8);
        foreach (var (x, y, r) in new[] { (1.75f, .2f, .2f), (1.98f, -.1f, .13f), (1.6f, .52f, .12f), (2.05f, .38f, .17f), (1.7f, -.24f, .09f) })
            mesh.Ball(new(x, y, .05f), new(r), Glass(0xD8F4FF), 3)
                .Ball(new(x - r * .35f, y + r * .35f, .05f + r * .75f), new(r * .2f), Lamp(0xFFFFFF), 1);
    }, 8, 8, 14);
}
