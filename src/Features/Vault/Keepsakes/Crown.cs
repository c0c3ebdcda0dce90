using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Crown = new("highway-crown", mesh =>
    {
        mesh.Lathe(new(0, -.75f, 0), [(.86f, 0), (.92f, .05f), (.92f, .3f), (.87f, .34f)], [Gold, PaleGold, Gold], 36, Caps.None);
        mesh.Ball(new(0, -.36f, 0), new(.8f, .42f, .8f), Satin(0xC81E3E), 3);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 8);
            using (mesh.At(sin * .9f, -.44f, cos * .9f, turn: -i * 45, pitch: 5))
            {
                mesh.Extrude([new(-.36f, 0), new(.36f, 0), new(.22f, .2f), new(.09f, .5f), new(-.09f, .5f), new(-.22f, .2f)], -.06f, .06f, Gold,
                    .03f);
                mesh.Ball(new(0, .6f, 0), new(.16f), i % 2 == 0 ? Glass(0xE8392F) : Glass(0x2E8BFF));
            }
            using (mesh.At(sin * .93f, -.59f, cos * .93f))
                mesh.Ball(default, new(.09f), i % 2 == 0 ? Glass(0x3FD08A) : Glass(0xF26D9B));
        }
    }, 0, 16, -8);
}
