namespace Events;

/// <summary>The playground of the tanks.</summary>
sealed class PlaygroundExhibits() : WorldExhibits("playground", Playground.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners =>
        [("crossing", 0, -13, 46), ("tidy-up", -10, -20, 52), ("slide", 0, -66, 78), ("valet", -9, 18, 46), ("duck-slide", -11, -33, 50), ("tin-ducks", 12, 27, 40)];

    protected override IReadOnlyList<Color> PhotoSky => [Color.Hex(0x3FA8F0), Color.Hex(0x7CCCF8), Color.Hex(0xD4F2E0), Color.Hex(0xC8CE86)];
}
