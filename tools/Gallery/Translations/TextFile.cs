using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Gallery;

/// <summary>What one feature says, in its source folder: the English file, and beside it a folder with a file for each other language.</summary>
/// <param name="English">The English file's path below the project's folder.</param>
sealed record TextFile(string English)
{
    public static string Project { get; } = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../.."));

    public string Name => Path.GetFileName(English)[..^".texts.json".Length];

    public string In(string language) => language == "en" ? English : $"{Folder}/{language}.json";

    string Folder => English[..^".json".Length];

    /// <summary>All text files, in the order in which a player meets them.</summary>
    public static IReadOnlyList<TextFile> All() =>
        [.. Find("*.texts.json").Select(path => new TextFile(path))
            .OrderBy(file => ReadingOrder.Of(file.English)).ThenBy(file => file.English, StringComparer.Ordinal)];

    /// <summary>Translations that no English file or no language of the game belongs to.</summary>
    public static IEnumerable<string> Strays()
    {
        var known = All().SelectMany(file => LocalizationService.AllLanguages.Select(file.In)).ToHashSet();
        return Find("*.json").Where(path => Path.GetDirectoryName(path)!.EndsWith(".texts") && !known.Contains(path));
    }

    /// <summary>The texts in a language, by their keys. Empty if there is no translation yet.</summary>
    public IReadOnlyDictionary<string, string> Read(string language)
    {
        var path = Path.Combine(Project, In(language));
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path))! : new Dictionary<string, string>();
        }
        catch (JsonException error)
        {
            throw new FormatException($"{In(language)} isn't valid JSON around line {error.LineNumber + 1}.", error);
        }
    }

    static IEnumerable<string> Find(string pattern) =>
        from project in Directory.EnumerateDirectories(Path.Combine(Project, "src"))
        from folder in Directory.EnumerateDirectories(project)
        where Path.GetFileName(folder) is not ("bin" or "obj")
        from path in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories)
        select Path.GetRelativePath(Project, path).Replace('\\', '/');

    static string ThisFile([CallerFilePath] string path = "") => path;
}
