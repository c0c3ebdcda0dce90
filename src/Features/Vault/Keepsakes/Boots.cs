using System.Numerics;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Boots = new("freedom-boots", mesh =>
    {
        foreach (var (x, z, turn, tint) in new[] { (-.5f, -.25f, 14f, .82f), (.35f, .2f, -4f, 1f) })
            using (mesh.At(x, -1.1f, z, turn))
            {
                Finish hide = Satin(0xB3521E).Shade(tint), trim = Satin(0xFFD9A0).Shade(tint), sole = Dark;
                Vector3[] Level(float y, float left, float right, float w, float corner = .3f) => Ring.Rectangle(y, left, right, -w, w, corner, 6);
                mesh.Loft([Level(.0f, -.36f, 1.0f, .25f), Level(.1f, -.38f, 1.04f, .27f)], [sole], Caps.Both);
                mesh.Box(new(-.17f, -.2f, 0), new(.38f, .22f, .44f), sole, .05f, new(1.1f, 1.1f));
                mesh.Loft([Level(.1f, -.36f, 1.0f, .25f), Level(.26f, -.38f, .96f, .27f), Level(.42f, -.37f, .7f, .27f),
                    Level(.58f, -.34f, .4f, .26f), Level(.8f, -.33f, .3f, .27f),
                    Level(1.25f, -.4f, .34f, .33f), Level(1.75f, -.46f, .4f, .38f), Level(1.86f, -.45f, .39f, .37f), Level(1.8f, -.38f, .32f, .3f)],
                        [hide, hide, hide, hide, hide, hide, trim, trim], Caps.Top, cap: 0x3A1E14);
                mesh.Loft([Level(.56f, -.35f, .43f, .275f), Level(.68f, -.345f, .35f, .275f)], [trim], Caps.None);
                using (mesh.At(-.02f, 1.24f, .335f, roll: 4))
                    mesh.Extrude(Cutout.Of("M50 10 L61 38 L90 40 L67 58 L75 88 L50 70 L25 88 L33 58 L10 40 L39 38 Z", .5f), 0, .05f, trim, .02f);
            }
    }, 14, 12);
}
