using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Television = new("old-tv", (mesh, decals) =>
    {
        mesh.Box(new(0, -.85f, 0), new(2.3f, 1.66f, 1.15f), Satin(0xC9763A), .18f).Box(new(0, -.76f, .5f), new(2.1f, 1.48f, .16f), 0xFFE8C0, .08f);
        mesh.Box(new(-.26f, -.66f, .54f), new(1.46f, 1.28f, .12f), Dark, .14f);
        decals.Paint(mesh, new(new(-.88f, -.54f, .67f), new(.36f, -.54f, .67f), new(.36f, .5f, .67f), new(-.88f, .5f, .67f)), canvas =>
        {
            uint[] bars = [0xFFFFFF, 0xFFE14A, 0x46D8E8, 0x5CD65C, 0xF26DD0, 0xF0483A, 0x3A62E8];
            for (var i = 0; i < 7; i++)
                canvas.Fill(Shape.Box(i * 17.8f, 0, 18.5f, 78), bars[i]);
            canvas.Fill(Shape.Box(0, 74, 124, 30), 0x1B2545);
            canvas.Text("18", 62, 98, 27, 0xFFFFFF);
        }, Lamp(0xFFFFFF));
        foreach (var y in new[] { .22f, -.14f })
            using (mesh.Facing(.78f, y, .56f))
                mesh.Lathe(default, [(.16f, 0), (.14f, .13f)], [PaleGold], 20);
        for (var i = 0; i < 3; i++)
            mesh.Box(new(.78f, -.42f - i * .1f, .57f), new(.36f, .04f, .03f), Dark, .01f);
        mesh.Ball(new(0, .84f, 0), new(.24f, .14f, .24f), Dark);
        foreach (var side in Sides)
        {
            mesh.Tube([new(0, .86f, 0), new(side * .66f, 1.62f, 0)], .03f, Chrome, sides: 6).Ball(new(side * .68f, 1.64f, 0), new(.07f), Red);
            mesh.Tube([new(side * .8f, -.82f, .2f), new(side * .95f, -1.22f, .3f)], .08f, Wood, .05f, 8);
        }
    }, -18, 9);
}
