namespace Events;

/// <summary>The harbor by night.</summary>
sealed class HarborExhibits() : WorldExhibits("harbor", Harbor.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners => [("machine", -10, -24, 62), ("hosts", 7, -6, 62), ("ferry", 0, -54, 90), ("dance", 11, 1, 44)];

    protected override IReadOnlyList<Color> PhotoSky => [Color.Hex(0x0E1428), Color.Hex(0x1C2A40)];
}
