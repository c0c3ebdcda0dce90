using System.Numerics;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Jacket = new("phantom-jacket", mesh =>
    {
        Vector3[] Level(float y, float w, float d, float z = 0) => [.. Ring.Rectangle(y, -w, w, -d, d, d * .96f, 7)
            .Select(p => p + new Vector3(0, 0, z))];
        Finish hide = Satin(0x2E2A3C), edge = Satin(0x4A4462);
        mesh.Loft([Level(-1.15f, .72f, .34f), Level(-1, .78f, .38f), Level(-.4f, .8f, .4f), Level(.25f, .92f, .42f), Level(.62f, .86f, .36f),
            Level(.86f, .5f, .26f), Level(.98f, .32f, .22f)], [edge, hide], Caps.Both, cap: 0x8A1E2E);
        foreach (var side in Sides)
        {
            mesh.Tube([new(side * .82f, .52f, 0), new(side * 1.14f, .1f, .06f), new(side * 1.28f, -.5f, .2f), new(side * 1.24f, -.92f, .34f)], .29f,
                hide, .21f, 18);
            mesh.Tube([new(side * 1.245f, -.88f, .33f), new(side * 1.235f, -1.04f, .38f)], .235f, edge, sides: 18);
            mesh.Tube([new(side * .26f, .98f, .12f), new(side * .4f, .72f, .34f), new(side * .1f, .2f, .46f)], .13f, edge, .05f, 10);
            foreach (var (x, y) in new[] { (.62f, .62f), (.76f, .5f), (.7f, .74f) })
                mesh.Ball(new(side * x, y, .36f - x * .1f), new(.05f), Chrome);
        }
        mesh.Tube([new(.04f, .18f, .46f), new(.02f, -1.1f, .4f)], .035f, Chrome, sides: 8);
        mesh.Box(new(0, -1.14f, 0), new(1.56f, .16f, .84f), edge, .08f);
        foreach (var side in Sides)
            using (mesh.At(side * .44f, -.98f, .4f, turn: side * 8))
                foreach (var (size, tone, z) in new[] { (1.1f, Lamp(0xFF5A1E), 0f), (.8f, Lamp(0xFF9A1E), .02f), (.48f, Lamp(0xFFE25A), .04f) })
                    mesh.Extrude(Flame(size), z, z + .035f, tone, .01f);
    }, -16, 6);

    static Vector2[] Flame(float size) =>
    [
        .. Cutout.Of("M20 100 C6 76 18 60 28 44 C32 56 38 56 38 46 C38 28 48 14 56 2 C58 24 78 36 74 58 C82 54 82 46 82 40 C96 62 92 84 78 100 Z", size * .62f)
            .Select(point => point + new Vector2(0, size * .31f)),
    ];
}
