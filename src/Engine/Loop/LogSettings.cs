using System.Collections.Concurrent;

namespace Engine;

/// <summary>How much of the log is written. May be changed at any time, on any thread.</summary>
public sealed class LogSettings
{
    /// <summary>For all that <see cref="CategoryLevels"/> doesn't name.</summary>
    public LogLevel DefaultLevel { get; set; } = LogLevel.Info;

    /// <summary>By the full name of a class, or how that begins: "LiveOps" is a whole project. The longest that fits counts.</summary>
    public ConcurrentDictionary<string, LogLevel> CategoryLevels { get; } = new(StringComparer.OrdinalIgnoreCase);

    public bool IsEnabled(string category, LogLevel level) => level >= GetLevel(category);

    LogLevel GetLevel(string category) => CategoryLevels.IsEmpty ? DefaultLevel
        : CategoryLevels.Where(entry => category.StartsWith(entry.Key, StringComparison.OrdinalIgnoreCase))
            .OrderByDescending(entry => entry.Key.Length).Select(entry => (LogLevel?)entry.Value).FirstOrDefault() ?? DefaultLevel;
}
