namespace Game;

/// <summary>How cars pass through a lot, always driving forwards: in by one driveway, past the bays, out by the other.</summary>
/// <param name="In">Where along the road the way in lies, from the middle of the lot.</param>
/// <param name="Bays">In the order in which they open.</param>
/// <param name="Planters">Places for flowers that are in nobody's way.</param>
public sealed record Parking(float In, float Out, IReadOnlyList<Bay> Bays, IReadOnlyList<(float X, float Z, float Turn)> Planters)
{
    /// <summary>Four places side by side. Cars come in along the house, turn towards the player and leave along the front.</summary>
    public static readonly Parking SideBySide = new(-.35f, 5.95f,
        [Across(1.375f), Across(-1.375f), Across(4.125f), Across(-4.125f)],
        [(5.62f, 2.8f, 90), (-5.62f, 2.8f, 90)]);

    /// <summary>Two lanes with two places each. Cars come in on the one beside the house, go round its end and leave on the other.</summary>
    public static readonly Parking Lanes = new(1.2f, 4.3f,
        [new(-2.75f, 1.2f, -90, 2.5f, 4.9f), new(2.75f, 1.2f, -90, 2.5f, 4.9f), new(2.75f, 4.3f, 90, 2.5f, 4.9f), new(-2.75f, 4.3f, 90, 2.5f, 4.9f)],
        [(3, 6.6f, 0), (-3.4f, 6.6f, 0)]);

    static Bay Across(float x) => new(x, 2.95f, 180, 2.75f, 4.5f);
}
