using System.Reflection;
using Engine;

namespace Desktop;

/// <summary>The files that came with the game. Most are read long after the start, when their loss would be harder to understand.</summary>
static class Installation
{
    /// <summary>Below the game's folder.</summary>
    public static string? FindMissingFile() => Assets.Where(file => !File.Exists(file))
        .Concat(Fonts.Where(font => !font.IsReadable).Select(font => font.File))
        .Select(file => Path.GetRelativePath(AppContext.BaseDirectory, file))
        .FirstOrDefault();

    static Font[] Fonts => [Font.Black, Font.Bold, Font.Medium, Font.Regular];

    /// <summary>The build writes their names into the program.</summary>
    static IEnumerable<string> Assets => typeof(Installation).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Where(entry => entry.Value == "asset")
        .Select(entry => Path.Combine(AssetLibrary.Folder, entry.Key));
}
