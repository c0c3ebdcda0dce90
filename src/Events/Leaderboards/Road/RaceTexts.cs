namespace Events;

/// <summary>Places and points in words.</summary>
static class RaceTexts
{
    const double LongestPoints = 1e6;

    /// <summary>A place in words, such as "12th".</summary>
    public static string Place(int place) => (place % 100 is > 10 and < 14 ? "race_th" : (place % 10) switch
    {
        1 => "race_st",
        2 => "race_nd",
        3 => "race_rd",
        _ => "race_th",
    }).Localized($"{place:N0}");

    public static string Points(double points) => points < LongestPoints ? $"{points:N0}" : points.ToPrettyString();
}
