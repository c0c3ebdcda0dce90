using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Watch = new("time-watch", (mesh, decals) =>
    {
        using (mesh.Facing(0, -.12f, -.12f))
            mesh.Lathe(default, [(.86f, 0), (.98f, .06f), (.98f, .2f), (.9f, .27f), (.82f, .24f)], [Gold, Gold, PaleGold, Gold], 40, Caps.Both,
                cap: 0xFFF6DC);
        decals.Dial(mesh, new(0, -.12f, .135f), .82f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 164, 164), 0xFFE9B0);
            canvas.Fill(Shape.Circle(82, 82, 80), 0xFFFDF2, 0xFFE7B4);
            canvas.Fill(Shape.Circle(82, 82, 46), 0x2A3A8C, 0x16205C);
            foreach (var (x, y, r) in new[] { (64f, 70f, 6f), (98, 64, 4.5f), (104, 96, 6.5f), (72, 104, 4), (84, 84, 3) })
                canvas.Fill(Shape.Star(x, y, r, r * .45f), 0xFFE27A);
            for (var i = 0; i < 12; i++)
                canvas.Turned(i * 30, 82, 82, () => canvas.Fill(Shape.Box(79, i % 3 == 0 ? 8 : 11, 6, i % 3 == 0 ? 20 : 12, 2), 0x8A3E04));
            canvas.Turned(-52, 82, 82, () => canvas.Fill(Shape.Path("M78 84 L79 40 L82 30 L85 40 L86 84 Z"), 0xE0313E));
            canvas.Turned(66, 82, 82, () => canvas.Fill(Shape.Path("M79 84 L80 26 L82 14 L84 26 L85 84 Z"), 0xE0313E));
            canvas.Fill(Shape.Circle(82, 82, 7), 0xFFC62E);
        }, Satin(0xFFFFFF));
        using (mesh.Facing(0, -.12f, .12f))
            mesh.Lathe(default, [(.9f, 0), (.9f, .06f), (.82f, .06f), (.8f, .01f)], [PaleGold, Gold], 40, Caps.None);
        mesh.Cylinder(new(0, .84f, 0), .12f, .16f, Gold).Cylinder(new(0, .98f, 0), .17f, .14f, PaleGold, sides: 16);
        mesh.Tube(Form.Arc(new(0, 1.18f, 0), .2f, .24f, -50, 230, 20), .055f, Gold, sides: 8);
        for (var i = 0; i < 9; i++)
            using (mesh.At(.16f + i * .115f, 1.3f - i * i * .024f, 0, roll: -20 - i * 6, turn: i % 2 * 75))
                mesh.Tube(Form.Arc(default, .1f, .065f, 0, 360, 12), .028f, Gold, sides: 6);
    }, -18, 6);
}
