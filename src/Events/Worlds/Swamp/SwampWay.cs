namespace Events;

/// <summary>In an airboat, past what weren't logs.</summary>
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
            // From so low, Kevin's nose would hide his eyes.
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * 3.5f, 8.4f, -9.4f), new(2.2f, 4, 2), Finish.Satin(0x7DB043), 3).Ball(new(side * 3.4f, 10.5f, -8.4f), new(1.6f, 1.6f, 1.4f), Finish.Lamp(0xFFF0A0), 3)
                    .Ball(new(side * 3.1f, 10.3f, -7.25f), new(.42f, 1, .36f), 0x1B2520, 2);
        }),
    };
}
