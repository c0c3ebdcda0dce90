namespace Events;

/// <summary>In a dump truck. It's two lunches down.</summary>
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
}
