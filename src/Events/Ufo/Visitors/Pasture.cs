using static Engine.Finish;

namespace Events;

/// <summary>The pasture where the visitors find their cows, on a clear night.</summary>
static class Pasture
{
    /// <summary>The height of the ground, from the saucer's rim.</summary>
    public const float Height = -4.2f;

    public static void Build(MeshBuilder mesh)
    {
        Finish grass = Satin(0x3E8A6A), wood = Satin(0xB08AD0);
        mesh.Cylinder(new(0, Height - 1, -4), 22, 1, grass, sides: 80).Cylinder(new(0, Height, 0), 2.3f, .02f, Satin(0xA8F08A), sides: 48);
        foreach (var (x, wide, high) in new[] { (-13f, 9f, 2.6f), (-3, 8, 1.7f), (6, 8, 2.3f), (15, 9, 3) })
            mesh.Ball(new(x, Height - .3f, -24), new(wide, high, 3), 0x4632A0, 3);
        for (var post = -10; post <= 10; post++)
            mesh.Box(new(post * 1.5f, Height, -8), new(.16f, 1, .16f), wood, .04f);
        foreach (var rail in new[] { .42f, .78f })
            mesh.Box(new(0, Height + rail, -7.9f), new(31, .12f, .06f), wood, .02f);
        var chance = new Random(5);
        for (var tuft = 0; tuft < 46; tuft++)
            mesh.Rock(new((chance.NextSingle() - .5f) * 15, Height, -7 + chance.NextSingle() * 9), new(.16f, .22f, .12f), Satin(0x58B07A), tuft);
        for (var star = 0; star < 160; star++)
            mesh.Ball(new((chance.NextSingle() - .5f) * 34, -2 + chance.NextSingle() * 15, -32), new(.025f + chance.NextSingle() * .05f), Neon(star % 5 == 0 ? 0xFFE8B0 : 0xE8ECFF), 1);
    }
}
