namespace Art;

/// <summary>
/// How cars pass through a lot, always driving forwards: in by the first driveway that they come to, past the bays, out by the other.
/// </summary>
/// <param name="North">Where along the road the northern driveway lies, from the middle of the lot.</param>
/// <param name="Bays">The places for cars, in the order in which they open.</param>
/// <param name="Planters">Places for flowers that are in nobody's way.</param>
public sealed record Parking(float North, float South, IReadOnlyList<Bay> Bays, IReadOnlyList<(float X, float Z, float Turn)> Planters)
{
    /// <summary>From the middle of the lot south to that of the places: so far that cars which turn into them don't swing their tails into the house.</summary>
    public const float Middle = 3.875f;

    /// <summary>From the middle of a place to that of the next: enough for somebody to walk between two wide cars.</summary>
    const float Pitch = 2.85f;

    /// <summary>From the middle of the lot towards the road: the places lie a little away from it, or cars couldn't turn into the nearest one.</summary>
    const float Aside = -.15f;

    /// <summary>Four places side by side, between a way along the house and one along the front.</summary>
    public static readonly Parking SideBySide = new(Middle - 3.775f, Middle + 3.775f,
        [Across(.5f), Across(-.5f), Across(1.5f), Across(-1.5f)],
        [(5.62f, Middle, 90), (-5.9f, Middle, 90)]);

    /// <summary>Towards the road from the middle of the lot to a line between two places: 0 is the one in the middle, 1 the next one towards the road.</summary>
    public static float Line(float number) => Aside + number * Pitch;

    static Bay Across(float line) => new(Line(line), Middle, 180, Pitch, 5.2f);
}
