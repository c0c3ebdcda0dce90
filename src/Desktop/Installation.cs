using System.Reflection;
using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Desktop;

/// <summary>The files that came with the game. Most are read long after the start, when their loss would be harder to understand.</summary>
static partial class Installation
{
    /// <summary>Whether the system has the one library that the runtime can't do without on Linux. It would take the whole program down.</summary>
    public static bool HasOpenSsl
    {
        get
        {
            try
            {
                return !OperatingSystem.IsLinux() || FindOpenSsl() != 0;
            }
            catch (TypeLoadException)
            {
                // Another runtime may not know the question. That alone shouldn't keep anybody from playing.
                return true;
            }
        }
    }

    /// <summary>The window's icon, which is built into the program.</summary>
    public static byte[] Icon
    {
        get
        {
            using var file = typeof(Installation).Assembly.GetManifestResourceStream("icon.ico")!;
            var icon = new byte[file.Length];
            file.ReadExactly(icon);
            return icon;
        }
    }

    /// <summary>The first file that is missing or damaged, by its path below the game's folder; null when all are well.</summary>
    public static string? FindBadFile() => Assets.Where(file => !IsWhole(file))
        .Concat(Fonts.Where(font => !font.IsReadable).Select(font => font.File))
        .Select(file => Path.GetRelativePath(AppContext.BaseDirectory, file))
        .FirstOrDefault();

    static Font[] Fonts => [Font.Black, Font.Bold];

    /// <summary>Every asset that the game came with. The build writes their names into the program.</summary>
    static IEnumerable<string> Assets => typeof(Installation).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Where(entry => entry.Value == "asset")
        .Select(entry => Path.Combine(AssetLibrary.Folder, entry.Key));

    static bool IsWhole(string file)
    {
        try
        {
            if (file.EndsWith(".json"))
                Json.FromBytes<JsonDocument>(File.ReadAllBytes(file))?.Dispose();
            return File.Exists(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            return false;
        }
    }

    [LibraryImport("libSystem.Security.Cryptography.Native.OpenSsl", EntryPoint = "CryptoNative_OpenSslAvailable")]
    private static partial int FindOpenSsl();
}
