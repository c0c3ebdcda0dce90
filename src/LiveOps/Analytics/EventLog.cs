using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading.Channels;
using Engine;

namespace LiveOps;

/// <summary>
/// Writes down what happens in the game, a JSON object a line. It stays on this machine. Writing never holds up the game:
/// the lines go to the disk in the background, and the oldest file goes when there are too many.
/// </summary>
public sealed class EventLog : IAsyncDisposable
{
    const int MaxWaiting = 10_000;
    const int MaxFiles = 4;

    static readonly Logger Log = Logger.For<EventLog>();

    readonly string _folder;
    readonly TimeProvider _time;
    readonly long _maxLength;
    readonly Channel<string> _lines =
        Channel.CreateBounded<string>(new BoundedChannelOptions(MaxWaiting) { FullMode = BoundedChannelFullMode.DropOldest });
    readonly Task _writing;

    public EventLog(DataFolder folder, TimeProvider time, long maxLength = 4 << 20)
    {
        (_folder, _time, _maxLength) = (folder.Path, time, maxLength);
        _writing = Task.Run(WriteAsync);
    }

    public void Write(string name, IReadOnlyDictionary<string, object?>? parameters = null)
    {
        var line = new JsonObject { ["time"] = _time.GetUtcNow().UtcDateTime, ["event"] = name };
        foreach (var (key, value) in parameters ?? new Dictionary<string, object?>())
            line.TryAdd(key, JsonSerializer.SerializeToNode(value));
        _lines.Writer.TryWrite(line.ToJsonString());
    }

    /// <summary>Writes what still waits.</summary>
    public async ValueTask DisposeAsync()
    {
        _lines.Writer.TryComplete();
        await _writing;
    }

    async Task WriteAsync()
    {
        while (await _lines.Reader.WaitToReadAsync())
        {
            try
            {
                await using var file = new StreamWriter(ChooseFile(), append: true);
                while (_lines.Reader.TryRead(out var line))
                    await file.WriteLineAsync(line);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // No error, for that would be a line more to write. What waits is given up, or the game could never end.
                Log.Warning($"Failed to write the event log: {error.Message}");
                while (_lines.Reader.TryRead(out _)) { }
            }
        }
    }

    string ChooseFile()
    {
        var files = Directory.EnumerateFiles(_folder).Where(file => GetNumber(file) > 0).OrderBy(GetNumber).ToList();
        if (files.Count > 0 && new FileInfo(files[^1]).Length < _maxLength)
            return files[^1];
        foreach (var old in files.SkipLast(MaxFiles - 1))
            File.Delete(old);
        return Path.Combine(_folder, $"events-{(files.Count == 0 ? 1 : GetNumber(files[^1]) + 1):D6}.jsonl");
    }

    /// <summary>0 for a file that somebody else put there.</summary>
    static int GetNumber(string file) => Path.GetFileName(file).Split('-', '.') is ["events", var text, "jsonl"] && int.TryParse(text, out var number) ? number : 0;
}
