using System.Text.Json;

namespace Engine;

/// <summary>
/// Loads files by their address, the path below the assets folder. A file is read as bytes (<c>byte[]</c>), as a text
/// (<c>string</c>) or else as JSON.
/// </summary>
/// <param name="report">Is told what is missing or broken.</param>
public sealed class AssetLibrary(string folder, Action<string> report)
{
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

    public bool Exists(string address) => File.Exists(Locate(address));

    /// <summary>Null when the file is missing or can't be read.</summary>
    public T? Load<T>(string address, bool required = true) where T : class
    {
        try
        {
            return Read<T>(address);
        }
        catch (Exception error)
        {
            Report<T>(address, error, required);
            return null;
        }
    }

    /// <summary>All files directly in a folder that can be read, in alphabetical order.</summary>
    public IReadOnlyList<T> LoadAll<T>(string address) where T : class
    {
        var path = Locate(address);
        return Directory.Exists(path)
            ? [.. Directory.EnumerateFiles(path).Select(Path.GetFileName).Order(StringComparer.Ordinal).Select(file => Load<T>($"{address}/{file}")).OfType<T>()]
            : [];
    }

    T Read<T>(string address) where T : class
    {
        var content = File.ReadAllBytes(Locate(address));
        if (typeof(T) == typeof(byte[]))
            return (T)(object)content;
        if (typeof(T) == typeof(string))
            return (T)(object)new StreamReader(new MemoryStream(content)).ReadToEnd();
        return Json.FromBytes<T>(content) ?? throw new InvalidDataException("it holds nothing");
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
}
