using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>Tells the player why the game can't run. It needs none of the game's files, since those may be what is wrong.</summary>
public sealed partial class PlainMessage(Window window, string title, string text, params string[] choices)
{
    /// <summary>Measures are for a window of this width.</summary>
    const float Width = 720, Margin = 60, ButtonWidth = 360, ButtonHeight = 84, Gap = 24;

    const float TitleSize = 64, TextSize = 30, LineHeight = TextSize * 1.3f, ChoiceSize = 38;

    static readonly SKColor Ground = new(0xFF1A1040), Letters = new(0xFFFFF3D8), Gold = new(0xFFFFC83A), Plain = new(0xFF4A3C92);

    /// <summary>The places of the choices, in pixels.</summary>
    readonly List<(SKRect Place, string Choice)> _buttons = [];

    bool IsDown => window.Pointers.Buttons[MouseButton.Left] || window.Pointers.Touches.Count > 0;
    Vector2 Pointer => (window.Pointers.Touches is [var finger, ..] ? finger.Position : window.Pointers.Position) * window.PixelsPerUnit;

    /// <summary>For when there can be no window. Players on Windows don't see what a program writes, so the system shows it to them.</summary>
    public static void TellWithoutWindow(string text)
    {
        const uint error = 0x10, inFront = 0x10000;
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            MessageBoxW(0, text, null, error | inFront);
    }

    /// <summary>Waits for the player. None when he closes the window.</summary>
    public string? Ask()
    {
        const int pause = 16;
        GpuTexture? picture = null;
        string? chosen = null;
        var wasDown = IsDown;
        while (chosen is null && !window.IsClosing)
        {
            if (picture is null || (picture.Width, picture.Rows) != (window.Width, window.Height))
            {
                picture?.Dispose();
                picture = Paint();
            }
            Gpu.Show(picture);
            window.Present();
            if (IsDown && !wasDown)
                chosen = _buttons.FirstOrDefault(button => button.Place.Contains(Pointer.X, Pointer.Y)).Choice;
            else if (Raylib.IsKeyPressed(KeyboardKey.Enter))
                chosen = choices[0];
            wasDown = IsDown;
            Thread.Sleep(pause);
        }
        picture?.Dispose();
        return chosen;
    }

    GpuTexture Paint()
    {
        using var picture = Texture.Blank(window.Width, window.Height);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(Ground);
        var scale = Math.Min(window.Width, window.Height) / Width;
        canvas.Translate(window.Width / 2f, window.Height / 2f);
        canvas.Scale(scale);
        Paint(canvas);
        return GpuTexture.LoadPixels(picture.GetPixelSpan(), picture.Width, picture.Height);
    }

    /// <summary>From the middle of the window.</summary>
    void Paint(SKCanvas canvas)
    {
        var lines = Lines().ToArray();
        var y = -(TitleSize + Gap + lines.Length * LineHeight + Gap + choices.Length * (ButtonHeight + Gap)) / 2;
        Write(canvas, title, y, TitleSize, Gold);
        y += TitleSize + Gap;
        foreach (var line in lines)
        {
            Write(canvas, line, y, TextSize, Letters);
            y += LineHeight;
        }
        y += Gap;
        _buttons.Clear();
        foreach (var choice in choices)
        {
            var isFirst = choice == choices[0];
            var button = SKRect.Create(-ButtonWidth / 2, y, ButtonWidth, ButtonHeight);
            using (var paint = new SKPaint { IsAntialias = true, Color = isFirst ? Gold : Plain })
                canvas.DrawRoundRect(button, ButtonHeight / 4, ButtonHeight / 4, paint);
            Write(canvas, choice, y + (ButtonHeight - ChoiceSize) / 2, ChoiceSize, isFirst ? Ground : Letters);
            _buttons.Add((canvas.TotalMatrix.MapRect(button), choice));
            y += ButtonHeight + Gap;
        }
    }

    static void Write(SKCanvas canvas, string line, float top, float size, SKColor color)
    {
        const float baseline = .85f;
        using var letters = Font.Bold.Outline(line, size);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        letters.Offset(-Measure(line, size) / 2, top + size * baseline);
        canvas.DrawPath(letters, paint);
    }

    static float Measure(string line, float size) => TextLayout.Measure(line, new() { Font = Font.Bold, Size = size, Plain = true }).X;

    /// <summary>Breaks between words, and within a word that is too long for a line, such as the path of a file.</summary>
    IEnumerable<string> Lines()
    {
        foreach (var paragraph in text.Split('\n'))
        {
            var rest = paragraph;
            do
            {
                var end = rest.Length;
                while (Measure(rest[..end], TextSize) > Width - 2 * Margin)
                    end = rest.LastIndexOf(' ', end - 1) is > 0 and var blank ? blank : end - 1;
                yield return rest[..end];
                rest = rest[end..].TrimStart();
            }
            while (rest != "");
        }
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string? title, uint kind);
}
