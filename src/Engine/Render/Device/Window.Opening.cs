using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

partial class Window
{
    /// <summary>
    /// What the window library complains of when OpenGL is missing, too old, or without a fitting format, or when its driver fails on Windows.
    /// </summary>
    static readonly string[] NoOpenGl = ["Error: 65542 ", "Error: 65543 ", "Error: 65545 ", "Error: 65544 Description: WGL: "];

    /// <summary>
    /// Where OpenGL 3.3 is missing, the window library complains and then takes the whole program down. So the player has to hear of it in
    /// between.
    /// </summary>
    static unsafe void Open(string title, int width, int height)
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Hear(int level, sbyte* text, sbyte* details)
    {
        var complaint = Logging.GetLogMessage((nint)text, (nint)details);
        Logger.For<Window>().Warning(complaint);
        if (!NoOpenGl.Any(complaint.Contains))
            return;
        PlainMessage.TellWithoutWindow("The game needs OpenGL 3.3, which this machine doesn't offer. A newer driver for its graphics card may bring it.");
        Environment.Exit(1);
    }
}
