namespace Events;

/// <summary>Victor's remarks about hits. He always says something when he loses a chest, and now and then about an empty cell.</summary>
sealed class VictorsRemarks
{
    /// <summary>The least number of seconds between two remarks about empty cells.</summary>
    const double Silence = 8;

    const int MissedPhrases = 19, FoundPhrases = 20;

    double _last = double.NegativeInfinity;

    /// <returns>Null for a stone that only cracks.</returns>
    public static BackyardNews? To(Hit hit) =>
        hit.Found is not [] ? BackyardNews.Found : hit.Field[hit.Cell] != Turf.Dug ? null : hit.Below is not null ? BackyardNews.Near : BackyardNews.Missed;

    /// <summary>What Victor says about a hit, or null. A phrase comes again only when he has said all of them.</summary>
    public string? Next(Hit hit)
    {
        var (now, news) = (Runtime.Current.Clock.UnscaledTime, To(hit));
        if (hit.Done is { HasChest: true })
            return Next(BackyardKeys.Found, "on_found_phrase_", FoundPhrases);
        if (news != BackyardNews.Missed || now - _last < Silence)
            return null;
        _last = now;
        return Next(BackyardKeys.Missed, "on_missed_phrase_", MissedPhrases);
    }

    static string Next(string key, string phrase, int count)
    {
        var said = PrefsManager.GetInt(key);
        PrefsManager.SetInt(key, said + 1);
        return $"{phrase}{said % count}";
    }
}
