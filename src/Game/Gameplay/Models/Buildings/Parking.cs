namespace Game;

/// <summary>
/// How cars pass through a lot, always driving forwards: in by one driveway, past the bays, out by the other. Traffic keeps
/// to the right, so cars come in from the north on the west side of the road and from the south on the east side.
/// </summary>
/// <param name="North">Where along the road the northern driveway lies, from the middle of the lot.</param>
/// <param name="Bays">In the order in which they open.</param>
/// <param name="Planters">Places for flowers that are in nobody's way.</param>
public sealed record Parking(float North, float South, IReadOnlyList<Bay> Bays, IReadOnlyList<(float X, float Z, float Turn)> Planters)
{
    /// <summary>Four places side by side, between a way along the house and one along the front.</summary>
    public static readonly Parking SideBySide = new(-.5f, 7.05f,
        [Across(1.375f), Across(-1.375f), Across(4.125f), Across(-4.125f)],
        [(5.62f, 3.2f, 90), (-5.9f, 3.2f, 90)]);

    static Bay Across(float x) => new(x, 3.275f, 180, 2.75f, 5.2f);
}
