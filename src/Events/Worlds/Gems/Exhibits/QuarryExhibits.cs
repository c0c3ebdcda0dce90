namespace Events;

/// <summary>The quarry of the stones with names.</summary>
sealed class QuarryExhibits() : WorldExhibits("gems", Quarry.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners => [("photo", 9, -20, 62), ("machine", -11, -21, 62), ("payday", 11, 12, 62), ("geode", 0, -30, 62)];

    protected override IReadOnlyList<Color> PhotoSky => [Color.Hex(0x8A6AE8), Color.Hex(0xC8A0FF), Color.Hex(0xE8C8F0)];
}
