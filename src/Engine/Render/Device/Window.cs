using System.Buffers.Binary;
using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The game's window. Everything that draws needs one; nothing else does.</summary>
public sealed partial class Window : IDisposable
{
    readonly XDisplay? _display;
    readonly IPointerDevice _pointers;
    readonly PointerQueue _queue = new();
    volatile bool _closing;

    /// <param name="hidden">For pictures taken without showing anything.</param>
    public Window(string title, int width, int height, bool hidden = false)
    {
        // Without a display the window library would take the whole program down.
        if (OperatingSystem.IsLinux() && (_display = XDisplay.Open()) is null)
            throw new InvalidOperationException(XDisplay.Lack);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Unless it always runs, a minimised window hears of nothing until it is restored, and can't even be closed.
        Raylib.SetConfigFlags(
            ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | (hidden ? ConfigFlags.HiddenWindow : 0));
        Open(title, width, height);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(240, 320);
        _pointers = hidden ? new PlainMouse()
            : OperatingSystem.IsWindows() ? new WindowsPointers()
            : OperatingSystem.IsMacOS() ? new MacPointers()
            : XPointers.Listen(_display!) ?? (IPointerDevice)new PlainMouse();
        _queue.MoveMouse(Raylib.GetMousePosition());
        Device = new(this);
    }

    public int Width => Math.Max(1, Raylib.GetRenderWidth());
    public int Height => Math.Max(1, Raylib.GetRenderHeight());
    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool HasFocus => Raylib.IsWindowFocused();

    /// <summary>The pointer is a hand, over what can be clicked.</summary>
    public bool ShowsHand
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Raylib.SetMouseCursor(value ? MouseCursor.PointingHand : MouseCursor.Default);
        }
    }

    /// <summary>True once the player, or the system, asked to close the window.</summary>
    public bool IsClosing => _closing || Raylib.WindowShouldClose();

    /// <summary>Mouse and fingers in this frame, as the system counts: down from the top.</summary>
    internal InputState Pointers => _queue.State;

    /// <summary>The pixels of one unit in which the system counts. On some screens it is several.</summary>
    internal Vector2 PixelsPerUnit => new Vector2(Width, Height) / Vector2.Max(Vector2.One, UnitSize);

    public GraphicsDevice Device { get; }

    static Vector2 UnitSize => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    /// <summary>Asks to close the window after the running frame, from any thread.</summary>
    public void Close() => _closing = true;

    public void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    /// <summary>What stands for the program beside the title and in the task bar. macOS takes that from the program itself.</summary>
    /// <param name="file">An icon for Windows, with a picture for each size: a count, a list of lengths and places, and the pictures.</param>
    public unsafe void ShowIcon(ReadOnlySpan<byte> file)
    {
        const int head = 6, line = 16, length = 8, place = 12;
        if (OperatingSystem.IsMacOS())
            return;
        var pictures = new Raylib_cs.Image[BinaryPrimitives.ReadInt16LittleEndian(file[4..])];
        for (var i = 0; i < pictures.Length; i++)
        {
            var entry = file[(head + line * i)..];
            var start = BinaryPrimitives.ReadInt32LittleEndian(entry[place..]);
            pictures[i] = Raylib.LoadImageFromMemory(".png", file.Slice(start, BinaryPrimitives.ReadInt32LittleEndian(entry[length..])).ToArray());
        }
        fixed (Raylib_cs.Image* first = pictures)
            Raylib.SetWindowIcons(first, pictures.Length);
        foreach (var picture in pictures)
            Raylib.UnloadImage(picture);
    }

    /// <summary>Shows what was drawn and reads the input for the next frame.</summary>
    public void Present()
    {
        Raylib.SwapScreenBuffer();
        Poll();
    }

    /// <summary>Hears from the system without showing anything.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        FollowSize();
        _pointers.Poll(_queue);
        _queue.NextFrame();
    }

    public void Dispose()
    {
        Device.Dispose();
        Raylib.CloseWindow();
        _display?.Dispose();
    }
}
