using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Where the program writes to whoever typed a command. On Windows, a program with a window has no such place until it asks for one.</summary>
static partial class Terminal
{
    const int Output = -11, Parent = -1;

    /// <returns>Whether a new console was opened. It closes with the program.</returns>
    public static bool Open() => OperatingSystem.IsWindows() && GetStdHandle(Output) == 0 && !AttachConsole(Parent) && AllocConsole();

    /// <summary>Writes a last word, and leaves time to read it.</summary>
    public static void End(string text)
    {
        var isOwn = Open();
        Console.Error.WriteLine(text);
        if (isOwn)
            Console.ReadKey();
    }

    [LibraryImport("kernel32")] private static partial nint GetStdHandle(int kind);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AllocConsole();
}
