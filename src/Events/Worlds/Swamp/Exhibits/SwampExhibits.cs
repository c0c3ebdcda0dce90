namespace Events;

/// <summary>The bayou.</summary>
sealed class SwampExhibits() : WorldExhibits("swamp", Swamp.Plan)
{
    protected override IEnumerable<(string, float, float, float)> Corners => [("island", 0, -3, 62), ("kevin", 0, -30, 62), ("from-afar", 8, -40, 215)];
}
