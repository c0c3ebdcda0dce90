namespace Events;

/// <summary>The ride to the quarry, in a dump truck. It's two lunches down.</summary>
static class QuarryWay
{
    public static readonly EventWay Way = new(new(0x9A7AF4, 0xFFD0EA), new(new(0xFF9AD4, 0xD0449A), new(0xFFF0B0, 0xFF8A3C), 0xE8A0D0, MeterTrim.Stripes, 0x7A1E66))
    {
        Size = 1.15f, Land = 0xC4A0DC, Road = 0xF0A060, Marks = 0xFFE9C8, Litter = new("lunch", mesh => Payday.Sandwich.AddTo(mesh, 0, 0, 0, .55f)),
        Horizon = new("quarry", mesh =>
        {
            foreach (var (i, (x, z)) in new[] { (-13f, 5f), (-19, -4), (13.5f, 4), (19.5f, -6), (-10, 11) }.Index())
                Crystals.Cluster(i + 3, i).AddTo(mesh, x, z, i * 40, 2.1f);
        }),
    };

    /// <summary>The quarry on the event's invitation. All its stones have names, up to the horizon.</summary>
    public static readonly Prop Rim = new("rim", mesh =>
    {
        foreach (var (x, z, wide, high, seed) in new[] { (-31f, -52f, 14f, 17f, 3), (32, -54, 14, 19, 8), (-62, -64, 18, 26, 2), (64, -64, 18, 22, 6) })
            using (mesh.At(x, 0, z))
                Quarry.Plan.Land.Mountain(mesh, Quarry.Plan.Land, wide, 9, high, seed);
        foreach (var (i, (x, z)) in new[] { (-5.9f, -4f), (5.9f, -3.4f), (-8.6f, -1), (8.8f, -7), (-12, -5), (12.5f, 1) }.Index())
            Crystals.Sprouts(i % 5).AddTo(mesh, x, z, i * 60, 1.7f);
        for (var i = 0; i < 40; i++)
            using (mesh.At((i % 2 * 2 - 1) * (5.6f + i * 7 % 11), 0, 5 - i * .7f, i * 40))
                if (i % 3 == 0)
                    mesh.Jewel(.34f, Jewels.Colors[i % 5], 6);
                else
                    mesh.Rock(default, new(.5f + i % 4 * .12f, .3f, .45f), 0xB493D0, i, .25f, 0);
    })
    {
        Life = () => [Fx.Glitter(new(26, 10, 30)).Always().At(0, 6, -14)],
    };
}
