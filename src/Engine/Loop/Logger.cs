namespace Engine;

/// <summary>How much a line of the log matters. None is for settings only, and lets nothing through.</summary>
public enum LogLevel { Info, Warning, Error, None }

/// <summary>One line of the log; failures carry their exception.</summary>
public readonly record struct LogEntry(LogLevel Level, string Owner, long Frame, string Message, Exception? Exception)
{
    public override string ToString() =>
        $"[{Owner}] : [{Frame}] : {Message}{(Exception is null ? "" : Environment.NewLine + Exception)}";
}

/// <summary>The log of one class. Where the lines go is decided once, by whoever listens to <see cref="Written"/>.</summary>
/// <param name="category">The name of the class, with its namespace where <see cref="Settings"/> shall know it by that.</param>
public sealed class Logger(string category)
{
    readonly string _owner = category[(category.LastIndexOf('.') + 1)..];

    /// <summary>Raised on the thread that writes.</summary>
    public static event Action<LogEntry>? Written;

    public static LogSettings Settings { get; } = new();

    public static Logger For<T>() => new($"{typeof(T).Namespace}.{typeof(T).Name}");

    public void Info(string message) => Write(LogLevel.Info, message, null);
    public void Warning(string message) => Write(LogLevel.Warning, message, null);
    public void Error(string message) => Write(LogLevel.Error, message, null);

    public void Error(Exception exception, string? context = null) =>
        Write(LogLevel.Error, context is null ? exception.Message : $"{context}: {exception.Message}", exception);

    void Write(LogLevel level, string message, Exception? exception)
    {
        if (Settings.IsEnabled(category, level))
            Written?.Invoke(new(level, _owner, Runtime.Running?.Clock.Frame ?? 0, message, exception));
    }
}
