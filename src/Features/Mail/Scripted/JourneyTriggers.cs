using System.Globalization;
using R3;

namespace Features;

/// <summary>
/// "level_7": the player has come as far as the eighth stop of his journey, or farther. "day_25": it is the 25th day since he set out, or a
/// later one.
/// </summary>
sealed class JourneyTriggers(GameStats stats, Visits visits) : ITriggers
{
    /// <summary>Only fires for days: at a new stop all services start anew, and ask for themselves.</summary>
    public Observable<string> Activated => visits.DaysPlayed.Skip(1).Select(_ => $"day_{visits.Day}");

    public bool IsTriggered(string id) => id.Split('_') is [var kind, var text] && int.TryParse(text, CultureInfo.InvariantCulture, out var number) && kind switch
    {
        "level" => stats.OverallLevelNumber >= number,
        "day" => visits.Day >= number,
        _ => false,
    };
}
