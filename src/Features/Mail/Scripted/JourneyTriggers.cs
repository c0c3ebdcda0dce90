using System.Globalization;
using R3;

namespace Features;

/// <summary>
/// "level_7": the player has come as far as the eighth stop of his journey, or farther. "day_25": it is the 25th day since he set out, or a
/// later one.
/// </summary>
sealed class JourneyTriggers : ITriggers
{
    readonly GameStats _stats;
    readonly Visits _visits;

    public JourneyTriggers(GameStats stats, Visits visits, Linker level)
    {
        (_stats, _visits) = (stats, visits);
        level.Own(visits.DaysPlayed.Skip(1).Subscribe(_ => Activated?.Invoke($"day_{visits.Day}")));
    }

    /// <summary>Only raised for days: at a new stop all services start anew, and ask for themselves.</summary>
    public event Action<string>? Activated;

    public bool IsTriggered(string id) => id.Split('_') is [var kind, var text] && int.TryParse(text, CultureInfo.InvariantCulture, out var number) && kind switch
    {
        "level" => _stats.OverallLevelNumber >= number,
        "day" => _visits.Day >= number,
        _ => false,
    };
}
