using static Engine.Finish;

namespace Game;

/// <summary>A heap of oranges that nobody can eat up, and the juice stand that the player makes of it.</summary>
static class JuicePress
{
    public static readonly Prop Heap = new("orange heap", mesh =>
    {
        foreach (var (x, z, y) in new[] { (-1.3f, 0, 0), (0, .2f, 0), (1.3f, -.1f, 0), (-.6f, 0, .55f), (.7f, .1f, .55f) })
            AfterYouSights.Crate.AddTo(mesh, x, z, x * 9, 1.1f, y);
        mesh.Person(10, Move.Think, 2.6f, 1.3f, 210);
    });

    public static readonly Prop Stand = new("juice stand", mesh =>
    {
        Finish orange = Satin(0xFF8A1E), leaf = 0x4CA048;
        mesh.Ball(new(0, 2.3f, 0), new(2.5f, 2.4f, 2.3f), orange, 3).Cylinder(new(0, 4.55f, 0), .16f, .6f, 0x8A5F3E, sides: 6);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .7f, 4.9f, 0), new(.75f, .1f, .36f), leaf, 1);
        using (mesh.At(z: 2.1f))
            mesh.Hatch(0, 2, leaf, 0xFFF4DF).Awning(-1.4f, 1.4f, 2.9f, 1, .35f, 0xFFFFFF, orange)
                .Board(SignPainter.Word("JUICE", 2.4f, .8f, SignColors.Orange), 0, 3.05f, .3f, 0xFFF4DF, .14f, legs: false);
        for (var i = 0; i < 3; i++)
            mesh.Cylinder(new(i * .6f - .6f, 1.08f, 2.6f), .14f, .34f, Satin(0xFFB02E), .18f, 8);
        mesh.Person(10, Move.Cheer, 2.6f, 2.6f, 200).Person(14, Move.Hold, -2.6f, 2.7f, 150);
    });
}
