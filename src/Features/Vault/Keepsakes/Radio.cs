using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Radio = new("antique-radio", (mesh, decals) =>
    {
        mesh.Extrude(Cutout.Of("M14 94 V44 C14 18 30 6 50 6 C70 6 86 18 86 44 V94 Z", 2.5f), -.5f, .42f, Satin(0xB4642A), .1f, Satin(0x8A4418));
        mesh.Extrude(Cutout.Of("M22 54 V44 C22 24 34 14 50 14 C66 14 78 24 78 44 V54 Z", 2.5f), .4f, .46f, 0xFFE3A8, .02f);
        for (var i = 0; i < 5; i++)
            mesh.Box(new(-.5f + i * .25f, -.06f, .44f), new(.07f, 1.0f - Abs(i - 2) * .19f, .08f), Satin(0x8A4418), .02f);
        decals.Paint(mesh, new(new(-.5f, -.52f, .44f), new(.5f, -.52f, .44f), new(.5f, -.16f, .44f), new(-.5f, -.16f, .44f)), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 100, 36), 0xFFF3B8, 0xFFC85A);
            for (var i = 0; i < 9; i++)
                canvas.Fill(Shape.Box(9 + i * 10, 6, 2, i % 2 == 0 ? 16 : 10), 0x7A3E14);
            canvas.Fill(Shape.Box(62, 3, 4, 30), 0xE0313E);
        }, Lamp(0xFFFFFF));
        foreach (var x in new[] { -.62f, 0, .62f })
            using (mesh.Facing(x, -.8f, .4f))
                mesh.Lathe(default, [(x == 0 ? .2f : .15f, 0), (x == 0 ? .18f : .13f, .16f)], [PaleGold], 20);
        mesh.Box(new(0, -1.2f, 0), new(2.02f, .16f, 1.1f), Satin(0x6A3014), .05f);
    }, -24, 10);
}
