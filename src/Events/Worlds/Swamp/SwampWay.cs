namespace Events;

/// <summary>The ride to the bayou, in an airboat, past what weren't logs.</summary>
static class SwampWay
{
    public static readonly EventWay Way = new(new(0x6A6AB0, 0xFFC27A), new(new(0x7DB043, 0x3F7A34), new(0xFFE9A0, 0xFFA83A), 0xA8D08A, MeterTrim.Teeth, 0xFFFBEA))
    {
        Size = 1.3f, Land = 0x2E6A66, Road = Finish.Satin(SwampWater.Shallow), Marks = 0xB4E8DC, Litter = Frog.Body,
        Horizon = new("bayou", mesh =>
        {
            foreach (var (i, (x, z)) in new[] { (-15f, 2f), (-21, -8), (-12, -16), (14.5f, 1), (20, -7), (12, -18) }.Index())
                Cypress.Tree(i % 3).AddTo(mesh, x, z, i * 50, 1.5f);
            foreach (var (x, z) in new[] { (-8.5f, 9f), (9, 11), (-10, 3) })
                NoLog.Young.AddTo(mesh, x, z, x * 9 + 180, 1.4f);
            // Kevin's eyes, higher up than on Kevin: from so low, his nose would hide them.
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * 3.5f, 8.4f, -9.4f), new(2.2f, 4, 2), Finish.Satin(0x7DB043), 3).Ball(new(side * 3.4f, 10.5f, -8.4f), new(1.6f, 1.6f, 1.4f), Finish.Lamp(0xFFF0A0), 3)
                    .Ball(new(side * 3.1f, 10.3f, -7.25f), new(.42f, 1, .36f), 0x1B2520, 2);
        }),
    };

    /// <summary>The trees on the event's invitation. They lean over the water, to see who else comes.</summary>
    public static readonly Prop Banks = new("banks", mesh =>
    {
        var random = new Random(7);
        using (mesh.At(y: -SwampWater.Level))
            for (var i = 0; i < 110; i++)
            {
                var z = 7 - MathF.Pow(random.NextSingle(), 1.5f) * 60;
                var x = (i % 2 * 2 - 1) * (5.5f + random.NextSingle() * (9 - z * .6f));
                if (i % 9 == 0)
                    SwampPlants.Lily.AddTo(mesh, x, z, i * 30, 1.1f);
                else
                    mesh.Pad(x, z, .45f + random.NextSingle() * .7f);
            }
        for (var i = 0; i < 11; i++)
            using (mesh.At(i * 7 - 35, 15.5f + i * 3 % 4, -34 - i % 2 * 3, i * 40, 4))
                mesh.Crown(default, 0x2F6A56, i);
        foreach (var (i, (x, y, z)) in new[] { (-5.4f, 11.6f, -1f), (-7.6f, 10.4f, -3), (5.6f, 11.4f, -1), (7.8f, 10.2f, -3), (-3.4f, 12.8f, -2), (3.6f, 12.8f, -2) }.Index())
            using (mesh.At(x, y, z, i * 70, 1.5f))
                mesh.Crown(default, i % 2 == 0 ? 0x3F8A56 : 0x559A55, i);
        foreach (var (x, z) in new[] { (5.9f, -1.5f), (-8, -4), (9.5f, -5) })
            SwampPlants.Reeds.AddTo(mesh, x, z, x * 40, 1.1f);
    })
    {
        Life = () => [WayOut.Air(Fx.Embers(Color.Hex(0xF0FF8A), 26, .4f), new(22, 9, 16), new(0, 5, -4))],
    };
}
