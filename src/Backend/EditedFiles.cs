using System.Text.Json;
using Engine;

namespace Backend;

/// <summary>
/// Files that people edit while the backend runs, each read anew when it has changed. A slip of the pen must not keep the players out: the log
/// names what can't be read, and the file counts as it was before.
/// </summary>
sealed class EditedFiles(string folder)
{
    static readonly Logger Log = Logger.For<EditedFiles>();

    readonly Dictionary<string, (string Text, object? Content)> _known = [];

    /// <summary>Those of a folder, without any that could never be read.</summary>
    public IReadOnlyList<T> ReadAll<T>(string address, Func<string, T> read) where T : class =>
        [.. Directory.EnumerateFiles(Path.Combine(folder, address), "*.json").Order(StringComparer.Ordinal).Select(file => Read(file, read)).OfType<T>()];

    public T? Read<T>(string address, Func<string, T> read) where T : class
    {
        lock (_known)
        {
            var (before, content) = _known.GetValueOrDefault(address);
            try
            {
                var text = File.ReadAllText(Path.Combine(folder, address));
                if (text == before)
                    return (T?)content;
                _known[address] = (text, content);
                content = read(text);
                _known[address] = (text, content);
            }
            catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
            {
                Log.Error($"{Path.GetFileName(address)} can't be read: {error.Message}");
            }
            return (T?)content;
        }
    }
}
