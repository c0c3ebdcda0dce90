using System.Text.Json;

namespace Engine;

/// <summary>
/// Loads by address. An address is the path of a file below the assets folder, or a name under which code provides an
/// object. A file is read as bytes (<c>byte[]</c>), as a text (<c>string</c>) or else as JSON.
/// </summary>
/// <param name="report">Is told what is missing, broken or of another type.</param>
public sealed class AssetLibrary(string folder, Action<string> report)
{
    readonly Dictionary<string, Provided> _provided = [];
    readonly Dictionary<(string, Type), object> _handles = [];

    /// <summary>The files beside the program.</summary>
    public AssetLibrary(Action<string> report) : this(Folder, report)
    {
    }

    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "assets");

    /// <summary>A document beside the program that the game can't do without.</summary>
    /// <exception cref="InvalidDataException">Names the file, in words for the player.</exception>
    public static T Require<T>(string address, Func<string, T> read)
    {
        try
        {
            return read(File.ReadAllText(Path.Combine(Folder, address)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            Logger.For<AssetLibrary>().Error(error, address);
            throw new InvalidDataException($"The file {address} is missing or damaged.");
        }
    }

    /// <summary>Makes the object available; it is built when first asked for, and only once.</summary>
    public void Provide(string address, Func<object> build, params string[] labels) =>
        _provided.Add(address, new(new(build), labels));

    public bool Exists(string address) => _provided.ContainsKey(address) || File.Exists(Locate(address));

    /// <summary>Loads at once. Null when it is missing or of another type.</summary>
    public T? Load<T>(string address, bool required = true) where T : class
    {
        try
        {
            return Read<T>(address, progress: null);
        }
        catch (Exception error)
        {
            Report<T>(address, error, required);
            return null;
        }
    }

    /// <summary>Everything under a label, then all files directly in the folder of that name, each in alphabetical order.</summary>
    public IReadOnlyList<T> LoadAll<T>(string labelOrFolder) where T : class
    {
        var path = Locate(labelOrFolder);
        var files = Directory.Exists(path)
            ? Directory.EnumerateFiles(path).Select(file => $"{labelOrFolder}/{Path.GetFileName(file)}")
            : [];
        return
        [
            .. _provided.Where(item => item.Value.Labels.Contains(labelOrFolder)).Select(item => item.Key)
                .Order(StringComparer.Ordinal)
                .Concat(files.Order(StringComparer.Ordinal))
                .Select(address => Load<T>(address))
                .OfType<T>(),
        ];
    }

    /// <summary>Loads in the background. Null when it is missing or of another type.</summary>
    public async Task<T?> LoadAsync<T>(string address, bool required = true, CancellationToken token = default)
        where T : class
    {
        var handle = Start<T>(address, required);
        try
        {
            return await handle.Completion.WaitAsync(token);
        }
        finally
        {
            handle.Release();
        }
    }

    /// <summary>
    /// Starts loading without waiting. All who ask while somebody holds the asset share one handle; each releases it once.
    /// </summary>
    public AssetHandle<T> Start<T>(string address, bool required = true) where T : class
    {
        var key = (address, typeof(T));
        if (_handles.TryGetValue(key, out var known))
            return ((AssetHandle<T>)known).Retain();

        var handle = new AssetHandle<T>(address, () => _handles.Remove(key));
        _handles.Add(key, handle);
        handle.Completion = Complete(handle, required);
        return handle;
    }

    async Task<T?> Complete<T>(AssetHandle<T> handle, bool required) where T : class
    {
        T? result = null;
        try
        {
            result = _provided.ContainsKey(handle.Address)
                ? Read<T>(handle.Address, progress: null)
                : await Task.Run(() => Read<T>(handle.Address, handle.SetProgress));
        }
        catch (Exception error)
        {
            handle.Error = error;
            Report<T>(handle.Address, error, required);
        }
        handle.Finish(result);
        return result;
    }

    T Read<T>(string address, Action<long, long>? progress) where T : class
    {
        if (_provided.TryGetValue(address, out var provided))
            return provided.Value.Value as T ?? throw new InvalidCastException($"it is a {provided.Value.Value.GetType().Name}");

        var content = ReadFile(Locate(address), progress);
        if (typeof(T) == typeof(byte[]))
            return (T)(object)content;
        if (typeof(T) == typeof(string))
            return (T)(object)new StreamReader(new MemoryStream(content)).ReadToEnd();
        return Json.FromBytes<T>(content) ?? throw new InvalidDataException("it holds nothing");
    }

    static byte[] ReadFile(string path, Action<long, long>? progress)
    {
        const int step = 1 << 18;
        using var file = File.OpenRead(path);
        var content = new byte[file.Length];
        progress?.Invoke(0, content.Length);
        for (var read = 0; read < content.Length; progress?.Invoke(read, content.Length))
        {
            var size = Math.Min(step, content.Length - read);
            file.ReadExactly(content, read, size);
            read += size;
        }
        return content;
    }

    void Report<T>(string address, Exception error, bool required)
    {
        var isMissing = error is FileNotFoundException or DirectoryNotFoundException;
        if (isMissing && required)
            report($"There is no asset '{address}'");
        else if (!isMissing)
            report($"{address} has no {typeof(T).Name}: {error.Message}");
    }

    string Locate(string address) => Path.Combine(folder, address);

    sealed record Provided(Lazy<object> Value, string[] Labels);
}
