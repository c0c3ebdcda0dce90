using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The language of the player's system. The system itself is asked, since the program runs without the runtime's data about cultures.
/// </summary>
static unsafe partial class SystemLanguage
{
    const string Foundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    /// <summary>A code such as "de" or "zh-CN".</summary>
    public static string Find() =>
        (OperatingSystem.IsWindows() ? OfWindows() : OperatingSystem.IsMacOS() ? OfMac() : OfEnvironment()) is { Length: > 0 } code ? code : "en";

    /// <summary>The same for numbers and dates.</summary>
    public static string FindRegion()
    {
        const int longest = 85;
        if (!OperatingSystem.IsWindows())
            return Find();
        var name = stackalloc char[longest];
        return GetUserDefaultLocaleName(name, longest) > 0 ? new(name) : Find();
    }

    /// <summary>The first of the languages that the player has chosen for reading.</summary>
    static string OfWindows()
    {
        const int names = 8;
        uint length = 0;
        if (!GetUserPreferredUILanguages(names, out _, null, ref length) || length == 0)
            return "";
        var list = new char[length];
        fixed (char* first = list)
            return GetUserPreferredUILanguages(names, out _, first, ref length) ? new(first) : "";
    }

    /// <summary>Asks the system's settings: programs that the Finder starts have no environment variables for the language.</summary>
    static string OfMac()
    {
        const int utf8 = 0x08000100, longest = 100;
        var languages = CFLocaleCopyPreferredLanguages();
        if (languages == 0)
            return "";
        var name = stackalloc byte[longest];
        var isKnown = CFArrayGetCount(languages) > 0 && CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), name, longest, utf8) != 0;
        CFRelease(languages);
        return isKnown ? Marshal.PtrToStringUTF8((nint)name)! : "";
    }

    static string OfEnvironment()
    {
        string[] settings = ["LC_ALL", "LC_MESSAGES", "LANG"];
        var locale = settings.Select(Environment.GetEnvironmentVariable).FirstOrDefault(setting => !string.IsNullOrEmpty(setting));
        var code = (locale ?? "").Split('.', '@')[0].Replace('_', '-');
        return code is "C" or "POSIX" ? "" : code;
    }

    [LibraryImport("kernel32")] private static partial int GetUserDefaultLocaleName(char* name, int length);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetUserPreferredUILanguages(uint kind, out uint count, char* names, ref uint length);

    [LibraryImport(Foundation)] private static partial nint CFLocaleCopyPreferredLanguages();
    [LibraryImport(Foundation)] private static partial nint CFArrayGetCount(nint array);
    [LibraryImport(Foundation)] private static partial nint CFArrayGetValueAtIndex(nint array, nint index);
    [LibraryImport(Foundation)] private static partial byte CFStringGetCString(nint text, byte* into, nint size, uint encoding);
    [LibraryImport(Foundation)] private static partial void CFRelease(nint thing);
}
