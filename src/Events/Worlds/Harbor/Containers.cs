using static Engine.Finish;

namespace Events;

/// <summary>Containers that were on a ship a moment ago. One stands open, so it's a shop.</summary>
static class Containers
{
    static readonly SignColors Letters = new(Color.Hex(0xFFF0C8), Color.Hex(0xFFD48A), Color.Hex(0xB01E2E), Color.Hex(0xFFE8B8));

    public static readonly Prop Stack = new("containers", mesh =>
    {
        Container(mesh, -1.35f, 0, 0xB83A3A, isOpen: true);
        Container(mesh, 1.35f, 0, 0x2E7FB8);
        using (mesh.At(turn: 5))
            Container(mesh, .2f, 2.5f, 0xE0A02E);
        mesh.Board(SignPainter.Word("FELL OFF A SHIP", 4.6f, .8f, Letters), 0, 5.2f, 2.6f, 0x7A1E2A, .2f);
        Street.Crates.AddTo(mesh, -3.6f, 2.4f, 20, 1.2f);
    });

    static void Container(MeshBuilder mesh, float x, float y, Finish paint, bool isOpen = false)
    {
        const float wide = 2.5f, high = 2.45f, deep = 5.8f;
        Finish steel = Satin(paint);
        using (mesh.At(x, y))
        {
            mesh.Box(default, new(wide, high, deep), steel, .06f);
            for (var i = 0; i < 9; i++)
                foreach (var side in new[] { -1, 1 })
                    mesh.Box(new(side * wide / 2, .16f, i * .62f - 2.48f), new(.1f, high - .32f, .3f), steel.Shade(.8f), 0);
            if (isOpen)
                mesh.Flat(Side.Upright(new(0, .16f, deep / 2 + .02f), wide - .4f, high - .4f), Lamp(0xD8904A))
                    .Box(new(-.3f, .16f, deep / 2), new(.9f, .7f, .2f), 0x9A5A34, 0);
            for (var i = -1; i <= 1 && !isOpen; i++)
                mesh.Box(new(i * .7f, .12f, deep / 2 + .04f), new(.09f, high - .24f, .09f), steel.Shade(1.3f), 0);
        }
    }
}
