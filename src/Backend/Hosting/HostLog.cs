using Engine;
using Microsoft.Data.Sqlite;

namespace Backend;

/// <summary>
/// The log of a backend that runs for months. What comes again and again is only counted after a few times, and told every ten minutes. On a full
/// disk, every call fails, and a line for each would fill whatever room somebody makes.
/// </summary>
sealed class HostLog : IDisposable
{
    /// <summary>Somebody who mends a file sees whether the mistake is still there.</summary>
    const int MostAtOnce = 3;

    static readonly TimeSpan Pause = TimeSpan.FromMinutes(10);

    readonly Dictionary<string, Repeats> _known = [];
    readonly Lock _writing = new();
    readonly TextWriter _target;
    readonly TimeProvider _time;
    readonly ITimer _timer;

    public HostLog(TextWriter target, TimeProvider time)
    {
        (_target, _time) = (target, time);
        _timer = time.CreateTimer(_ => WriteRepeats(), null, Pause, Pause);
    }

    public void Write(LogEntry entry)
    {
        var (kind, text) = entry.Exception switch
        {
            // From 5 to 15, SQLite speaks of the machine, such as its disk. That fails each method in the same way, and where in the code helps nobody.
            SqliteException { SqliteErrorCode: >= 5 and <= 15 } error => (error.Message, $"{entry with { Exception = null }}"),
            // Mistakes in two places may read alike, so the place counts, too.
            { } error => ($"{error}", $"{entry}"),
            null => (entry.Message, $"{entry}"),
        };
        lock (_writing)
        {
            if (!_known.TryGetValue(kind, out var repeats))
                _known[kind] = repeats = new(text);
            if (repeats.AtOnce < MostAtOnce && TryWrite(text))
            {
                repeats.AtOnce++;
                return;
            }
            repeats.Last = _time.GetUtcNow();
            if (repeats.Count++ == 0)
                repeats.First = repeats.Last;
        }
    }

    public void Dispose()
    {
        _timer.Dispose();
        WriteRepeats();
    }

    /// <summary>What hasn't come again is over: the next time, it is news.</summary>
    void WriteRepeats()
    {
        lock (_writing)
            foreach (var (kind, repeats) in _known)
                if (repeats.Count == 0)
                    _known.Remove(kind);
                else if (TryWrite($"{repeats.Count} times from {repeats.First:u} to {repeats.Last:u}: {repeats.Text}"))
                    repeats.Count = 0;
    }

    /// <summary>The log may lie on the full disk itself, or be closed. Then it tells later what it couldn't.</summary>
    bool TryWrite(string text)
    {
        try
        {
            _target.WriteLine($"{_time.GetUtcNow():u} {text}");
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    sealed class Repeats(string text)
    {
        public string Text => text;

        /// <summary>How often it got a line for itself.</summary>
        public int AtOnce { get; set; }

        /// <summary>How often it came since then, as far as that isn't told yet.</summary>
        public int Count { get; set; }

        public DateTimeOffset First { get; set; }
        public DateTimeOffset Last { get; set; }
    }
}
