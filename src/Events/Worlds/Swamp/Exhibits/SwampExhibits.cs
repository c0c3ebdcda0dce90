namespace Events;

/// <summary>The bayou.</summary>
sealed class SwampExhibits() : WorldExhibits("swamp", Swamp.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners =>
        [("island", 0, -3, 62), ("kevin", 0, -30, 62), ("from-afar", 8, -40, 215), ("wheel", -12, -40, 62)];

    protected override float PhotoDistance => 21;

    /// <summary>Over his nose, or nobody would see that Kevin has eyes.</summary>
    protected override (float, float) PhotoHeights => (12.5f, 7.5f);
    protected override IReadOnlyList<Color> PhotoSky => [Color.Hex(0x6A3E86), Color.Hex(0xE0708A), Color.Hex(0xE8A060)];
}
