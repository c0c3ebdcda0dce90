using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Closes the window properly, as its own button does, when the system ends the program or somebody closes its console.</summary>
static class Endings
{
    /// <summary>Kept until the program ends: Windows doesn't let a registration go while its signal is being answered.</summary>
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
        // Windows ends the program as soon as this returns.
        if (OperatingSystem.IsWindows())
            IsOver.Wait();
    }
}
