using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket HotDog = new("hot-dog", mesh =>
    {
        Finish bun = Satin(0xE8A04A), crust = Satin(0xC97428);
        foreach (var side in Sides)
            mesh.Ball(new(0, -.16f, side * .36f), new(1.3f, .42f, .38f), bun, 4);
        mesh.Ball(new(0, -.34f, 0), new(1.28f, .34f, .6f), crust, 4);
        mesh.Tube([new(-1.42f, .16f, 0), new(-1.2f, .08f, 0), new(0, .04f, 0), new(1.2f, .08f, 0), new(1.42f, .16f, 0)], .3f, Paint(0xD8452A),
            sides: 24);
        foreach (var side in Sides)
            mesh.Ball(new(side * 1.42f, .16f, 0), new(.3f), Paint(0xD8452A), 3);
        var mustard = Enumerable.Range(0, 41).Select(i => new Vector3(-1.25f + i * .0625f, .37f + .05f * Abs(i - 20) / 20f, Sin(i * .785f) * .17f))
            .ToArray();
        mesh.Tube(mustard, .07f, Satin(0xFFD21E), sides: 8);
    }, -26, 26, 8);
}
