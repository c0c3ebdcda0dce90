using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Closes the window as by its own button when the system ends the program, or somebody a console that belongs to it.</summary>
static class Endings
{
    /// <summary>Heard until the program ends: on Windows, none can be given up while it is being answered.</summary>
    static readonly PosixSignalRegistration[] Signals =
        [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Close))];

    static readonly ManualResetEventSlim IsOver = new();
    static volatile Engine.Window? _window;

    static Endings() => AppDomain.CurrentDomain.ProcessExit += (_, _) => IsOver.Set();

    public static void Lead(Engine.Window window) => _window = window;

    static void Close(PosixSignalContext signal)
    {
        if (_window is not { } window)
            return;
        signal.Cancel = true;
        window.Close();
        // Windows waits for the answer, and then for nothing more.
        if (OperatingSystem.IsWindows())
            IsOver.Wait();
    }
}
