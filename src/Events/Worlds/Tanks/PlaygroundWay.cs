namespace Events;

/// <summary>In a tank, after the ducks.</summary>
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
}
