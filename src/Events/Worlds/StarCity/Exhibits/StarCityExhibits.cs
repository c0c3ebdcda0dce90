namespace Events;

/// <summary>The city among the stars.</summary>
sealed class StarCityExhibits() : WorldExhibits("star-city", StarCity.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners =>
        [("clerk", 10.5f, -38.5f, 44), ("tourist", -12, -38, 44), ("gate", 0, -30, 60), ("souvenir", 7, -50, 50)];

    protected override IReadOnlyList<Color> PhotoSky => [Color.Hex(0x0A1236), Color.Hex(0x1E6A96)];
}
