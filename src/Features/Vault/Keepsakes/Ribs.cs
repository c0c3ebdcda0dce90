using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Ribs = new("grilled-ribs", mesh =>
    {
        mesh.Lathe(new(0, -.55f, 0), [(.8f, 0), (1.35f, .12f), (1.4f, .18f), (1.2f, .14f)], [Satin(0xF4F6FA)], 40, Caps.Both, cap: Satin(0xE2E8F4));
        for (var i = 0; i < 5; i++)
            using (mesh.At(-.74f + i * .37f, -.16f + .05f * (2 - Abs(i - 2)), 0))
            {
                mesh.Tube([new(0, -.08f, .3f), new(0, -.02f, 1.02f)], .085f, 0xFFF3DC, sides: 12);
                foreach (var side in Sides)
                    mesh.Ball(new(side * .055f, -.02f, 1.05f), new(.095f), 0xFFF3DC, 2);
                mesh.Box(new(0, -.3f, -.02f), new(.44f, .42f, 1.5f), Satin(i % 2 == 0 ? 0x9A3212 : 0xB0401A), .18f);
                using (mesh.At(0, .125f, .1f, turn: 24))
                    mesh.Box(default, new(.07f, .02f, .5f), 0x5A1A0C, .005f);
            }
        foreach (var (x, z) in new[] { (-.9f, .5f), (.95f, .45f) })
            mesh.Ball(new(x * 1.12f, -.3f, z + .1f), new(.24f, .16f, .24f), 0x6FBF4A, 1);
    }, -18, 28);
}
