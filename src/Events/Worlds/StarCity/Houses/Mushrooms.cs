using static Engine.Finish;

namespace Events;

/// <summary>Mushrooms that grow on dishes by themselves, and light up when it gets dark, which it is.</summary>
static class Mushrooms
{
    public static readonly Prop Row = new("mushrooms", mesh =>
    {
        foreach (var (x, height, size, paint) in new[] { (-1.2f, .5f, .3f, 0x7CF0FF), (-.5f, .75f, .24f, 0xFFB0E0), (.35f, .6f, .34f, 0x7CF0FF), (1.15f, .42f, .24f, 0xFFE24A) })
            mesh.Cylinder(new(x, 0, 0), .09f, height, 0xFFF4DF, .06f, 7)
                .Lathe(new(x, height - .06f, 0), [(size, 0), (size * .92f, .12f), (size * .5f, .26f), (.02f, .3f)], [Neon(paint)], 12);
    });
}
