using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Sack = new("bandits-treasure", (mesh, decals) =>
    {
        Finish cloth = 0xD9A566;
        mesh.Lathe(new(0, -1.05f, 0),
            [(.62f, 0), (.9f, .16f), (1, .5f), (.92f, .95f), (.6f, 1.35f), (.3f, 1.55f), (.28f, 1.66f), (.46f, 1.95f), (.4f, 2)], [cloth], 26,
            Caps.Both, .92f, cap: cloth.Shade(.6f));
        mesh.Lathe(new(0, .47f, 0), [(.32f, 0), (.36f, .06f), (.32f, .13f)], [Red], 20, Caps.None);
        mesh.Tube([new(.1f, .53f, .3f), new(.3f, .42f, .42f), new(.36f, .2f, .52f)], .05f, Red, .03f)
            .Tube([new(.05f, .53f, .3f), new(.08f, .3f, .5f), new(.02f, .12f, .64f)], .05f, Red, .03f);
        using (mesh.At(0, -.42f, .86f, pitch: -6))
        {
            using (mesh.Facing(0, 0, -.03f))
                mesh.Lathe(default, [(.56f, 0), (.56f, .1f), (.5f, .14f)], [Gold, PaleGold], 36, Caps.None);
            decals.Dial(mesh, new(0, 0, .1f), .51f, canvas =>
            {
                canvas.Fill(Shape.Circle(51, 51, 60), 0xFFE27A, 0xFFB020);
                canvas.Text("$", 51, 80, 80, 0x9A4E06);
            }, Satin(0xFFFFFF));
        }
        foreach (var (x, y, z, turn, lean) in new[] { (-.95f, -1f, .6f, 0f, 0f), (-.7f, -.9f, .85f, 30, 20), (.95f, -1.02f, .55f, 0, 0),
            (.8f, -1.02f, .95f, 0, 0), (.9f, -.9f, .75f, 0, 16), (-1.1f, -1.02f, .2f, 0, 0), (.2f, -1.02f, 1.2f, 0, 0) })
            using (mesh.At(x, y, z, turn, pitch: lean))
                mesh.Lathe(default, [(.27f, 0), (.29f, .02f), (.29f, .08f), (.24f, .1f)], [Gold, PaleGold], 20);
    }, -10, 14);
}
