using static Engine.Finish;

namespace Game;

/// <summary>Breakfast as high as a house, for everybody who works nights.</summary>
static class Pancakes
{
    public static readonly Prop Griddle = new("griddle", mesh =>
    {
        mesh.Cylinder(default, 1.7f, .7f, 0x39344A, sides: 16).Cylinder(new(0, .7f, 0), 1.5f, .08f, 0x5C5468, sides: 16)
            .Cylinder(new(.3f, .78f, .2f), .8f, .07f, 0xF4DCA8, sides: 14).Person(13, Move.Think, 2.4f, .8f, 240);
        Street.Barrel(0xFFC62E).AddTo(mesh, -2.5f, -.2f);
    });

    public static readonly Prop Stack = new("pancakes", mesh =>
    {
        mesh.Lathe(default, [(2.4f, 0), (3.3f, .3f), (3.2f, .42f)], [0xFFFFFF], 28, cap: 0xF4ECE4);
        for (var i = 0; i < 9; i++)
            mesh.Lathe(new(MathF.Sin(i * 2.4f) * .16f, .4f + i * .46f, MathF.Cos(i * 1.9f) * .16f),
                [(2.1f, 0), (2.35f, .12f), (2.35f, .3f), (2.1f, .44f)], [0xF8DCA0, 0xC87C34, 0xD88C40], 22, cap: 0xD08438);
        Finish syrup = Satin(0x8A3A12);
        mesh.Lathe(new(0, 4.5f, 0), [(1.8f, 0), (1.9f, .08f), (1.6f, .14f)], [syrup], 20, cap: syrup)
            .Box(new(.1f, 4.62f, 0), new(1, .42f, .9f), Satin(0xFFE878), .1f);
        foreach (var (turn, length) in new[] { (10, 2.4f), (-45, 1.4f), (60, 3.2f), (120, 1.8f), (-110, 2.6f) })
            using (mesh.At(turn: turn))
                mesh.Tube([new(0, 4.56f, 1.7f), new(0, 4.5f, 2.45f), new(0, 4.4f - length, 2.5f)], .24f, syrup, .3f, 7);
    })
    {
        Life = () => [Fx.Steam().Always().At(0, 5.2f)],
    };
}
