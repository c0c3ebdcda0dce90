namespace Events;

/// <summary>What only <see cref="Quarry"/> has.</summary>
static class QuarrySights
{
    static readonly Finish[] Grit = [0x50D8F0, 0xF46A9C, 0xE8DCFF, 0xFFB860];

    public static readonly Prop Pool = Landmarks.Pond(0xFFE4FF, 0x68E9C3, 0x4FABA5, 0x428995);

    /// <summary>Where Josephine sleeps until somebody opens the excavation.</summary>
    public static readonly Prop Bedside = new("bedside", mesh => mesh.Rock(default, new(.2f, .1f, .2f), 0xB493D0, 1, .2f, 0))
    {
        Life = () => [Josephine.Gleam().Always().At(0, 3.4f)],
    };

    /// <summary>Splinters of stone on all the ground. Lots and road cover them.</summary>
    public static readonly Prop Chips = new("chips", mesh =>
    {
        var random = new Random(5);
        for (var i = 0; i < 900; i++)
            using (mesh.At(random.NextSingle() * 92 - 46, .005f, random.NextSingle() * 92 - 44, random.Next(-20, 20), .14f + random.NextSingle() * .24f))
                mesh.Triangle(new(-1, 0, 0), new(0, 0, 1), new(0, .2f, -1), Grit[i % Grit.Length])
                    .Triangle(new(0, 0, 1), new(1, 0, 0), new(0, .2f, -1), Grit[i % Grit.Length].Shade(1.25f));
    });

    /// <summary>Terraces over the road behind the gate, and at both edges of the picture.</summary>
    public static IEnumerable<Sight> Mountain(Land land) =>
    [
        .. from i in Enumerable.Range(0, 5) select new Sight(Rocks.Butte(land, 13, 8.5f, 10 + i * 1.6f, i + 3), 0, -50 - i * 11.5f) { Room = 12 },
        .. from edge in new (float East, float Z, int Seed)[] { (-23, -34, 7), (-25.5f, -21, 4), (23.5f, -36, 5), (26, -12, 8), (-29.5f, 13, 6), (27, 16, 9) }
            select new Sight(Rocks.Butte(land, 5.5f, 7, 7.5f, edge.Seed), edge.East, edge.Z) { Room = 7 },
    ];
}
