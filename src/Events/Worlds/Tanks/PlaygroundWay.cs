using System.Numerics;

namespace Events;

/// <summary>The ride to the playground, in a tank, after the ducks.</summary>
static class PlaygroundWay
{
    public static readonly EventWay Way = new(new(0x3FA8F4, 0xD4F2FF), new(new(0x9CC85A, 0x5E8A34), new(0xFFF0A0, 0xFFB020), 0xA8D87A, MeterTrim.Patches, 0x3E6424))
    {
        Size = 1.2f, Land = 0x8CC152, Road = 0xE0704A, Marks = Toy.Cream, Litter = Animals.Duck,
        Horizon = new("playground", mesh =>
        {
            foreach (var (i, x) in new[] { -17f, -12.6f, 13.4f, 18 }.Index())
                mesh.Crayon(x, i % 2 * -5, Toy.All[i * 2 % 7], 9 + i * 3 % 5, 1.2f, i * 5 - 8);
            mesh.Block(new(-10.5f, 0, 6), 2.6f, 16, Toy.Blue, "B", SignColors.Blue).Block(new(11.5f, 0, 7), 2.2f, -20, Toy.Pink, "A", SignColors.Red);
        }),
    };

    /// <summary>The playground on the event's invitation. Somebody will tidy up, and takes turns with somebody else.</summary>
    public static readonly Prop Yard = new("yard", mesh =>
    {
        var land = PlaygroundLand.Base;
        foreach (var (x, z, wide, high, seed) in new[] { (-28f, -52f, 11f, 13f, 3), (27, -54, 12, 15, 8), (-58, -60, 14, 18, 2), (58, -60, 14, 16, 6) })
            using (mesh.At(x, 0, z))
                land.Mountain(mesh, land, wide, 9, high, seed);
        for (var i = 0; i < 26; i++)
            land.Trees[1 + i % 2].AddTo(mesh, (i % 2 * 2 - 1) * (9.5f + i * 5 % 17), -30 - i * 7 % 22, i * 40, 2 + i % 3 * .4f);
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 On(float share) => Vector3.Lerp(new(side * 7, 11.4f, -14), new(side * 16, 13, -4), share) - new Vector3(0, 7 * share * (1 - share), 0);
            mesh.Tube([.. Enumerable.Range(0, 13).Select(i => On(i / 12f))], .06f, Toy.Cream, sides: 5);
            for (var i = 1; i < 12; i++)
                using (mesh.At(On(i / 12f).X, On(i / 12f).Y, On(i / 12f).Z, side * -48))
                    mesh.Extrude([new(-.42f, 0), new(0, -1), new(.42f, 0)], -.03f, .03f, Toy.All[i % 7]);
        }
        foreach (var (i, (x, y)) in new[] { (-24f, 27f), (9, 32), (30, 25) }.Index())
            foreach (var (puff, size) in new[] { 2f, 3.1f, 2.4f }.Index())
                mesh.Ball(new(x + puff * 3.2f - 3, y + puff % 2 * .8f, -70 - i), new(size * 1.3f, size, size), Finish.Neon(0xFFFFFF), 2);
    })
    {
        Life = () => [.. Enumerable.Range(0, 5).Select(i => Animals.Duck.Moving().At(6 + i * 1.05f, 0, -5 + i * .5f).Turned(-74).Scaled(1.25f).Floating(.1f, .5f + i * .07f))],
    };
}
