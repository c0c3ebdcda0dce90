using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Sunglasses = new("sunglasses", mesh =>
    {
        foreach (var side in Sides)
            using (mesh.At(side * .62f, 0, 0, turn: side * 7))
            {
                var lens = Cutout.Of("M4 26 L20 14 H80 L98 24 C98 60 84 86 52 86 C20 86 4 62 4 26 Z", 1.2f, 6).Select(p => p with { X = p.X * side })
                    .ToArray();
                mesh.Extrude(lens, -.06f, .08f, Paint(0xF2456E), .05f);
                mesh.Extrude([.. lens.Select(p => p * .76f)], 0, .1f, Glass(0x3A2A6A), .02f);
                mesh.Tube([new(side * .55f, .3f, 0), new(side * .64f, .3f, -.25f), new(side * .62f, .28f, -1.1f), new(side * .58f, .04f, -1.4f)],
                    .07f, Paint(0xF2456E), sides: 8);
                using (mesh.At(-.1f, .04f, .105f, roll: -28))
                    mesh.Box(new(0, -.2f, 0), new(.1f, .44f, .01f), Lamp(0xD8E8FF), 0);
            }
        mesh.Tube([new(-.14f, .2f, .02f), new(0, .25f, .05f), new(.14f, .2f, .02f)], .08f, Paint(0xF2456E), sides: 8);
    }, -24, 12, 6);
}
