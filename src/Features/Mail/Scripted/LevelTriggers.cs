using System.Globalization;

namespace Features;

/// <summary>"level_7": the player has come as far as the eighth stop of his journey, or farther.</summary>
sealed class LevelTriggers(GameStats stats) : ITriggers
{
    const string Prefix = "level_";

    /// <summary>Never raised: whoever reaches a stop begins it anew, and everybody asks then.</summary>
    public event Action<string>? Activated { add { } remove { } }

    public bool IsTriggered(string id) =>
        id.StartsWith(Prefix) && int.TryParse(id[Prefix.Length..], CultureInfo.InvariantCulture, out var level) && stats.OverallLevelNumber >= level;
}
