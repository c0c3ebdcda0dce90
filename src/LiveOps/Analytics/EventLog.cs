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
        foreach (var (key, value) in parameters ?? new Dictionary<string, object?>()) line[key] = JsonSerializer.SerializeToNode(value);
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
                while (_lines.Reader.TryRead(out var line)) await file.WriteLineAsync(line);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error(error, "Failed to write the event log");
                await Task.Delay(TimeSpan.FromSeconds(10));
            }
        }
    }

    string ChooseFile()
    {
        var files = Directory.EnumerateFiles(_folder, "events-*.jsonl").Order(StringComparer.Ordinal).ToList();
        if (files.Count > 0 && new FileInfo(files[^1]).Length < _maxLength) return files[^1];
        foreach (var old in files.SkipLast(MaxFiles - 1)) File.Delete(old);
        var number = files.Count == 0 ? 1 : int.Parse(Path.GetFileNameWithoutExtension(files[^1])["events-".Length..]) + 1;
        return Path.Combine(_folder, $"events-{number:D6}.jsonl");
    }
}
