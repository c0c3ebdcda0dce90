using System.Numerics;
using Raylib_cs;
using Rgba = Raylib_cs.Color;

namespace Engine;

/// <summary>Tells the player why the game can't run. It needs none of the game's files, since those may be what is wrong.</summary>
public sealed class PlainMessage(Window window, string title, string text, params string[] choices)
{
    /// <summary>Measures are for a window of this width.</summary>
    const float Width = 720, Margin = 60, TitleSize = 64, TextSize = 30, ButtonHeight = 84, Gap = 24;

    static readonly Rgba Ground = new(0x1A, 0x10, 0x40), Letters = new(0xFF, 0xF3, 0xD8), Gold = new(0xFF, 0xC8, 0x3A), Plain = new(0x4A, 0x3C, 0x92);

    Raylib_cs.Font _font;
    float _scale;

    bool IsDown => window.Pointers.Buttons[MouseButton.Left] || window.Pointers.Touches.Count > 0;
    Vector2 Place => window.Pointers.Touches is [var finger, ..] ? finger.Position : window.Pointers.Position;

    /// <summary>Waits for the player. None when he closes the window.</summary>
    public string? Ask()
    {
        const int pause = 16;
        _font = LoadFont();
        string? chosen = null;
        var wasDown = IsDown;
        while (chosen is null && !window.IsClosing)
        {
            var pointedAt = Draw();
            if (IsDown && !wasDown)
                chosen = pointedAt;
            else if (Raylib.IsKeyPressed(KeyboardKey.Enter))
                chosen = choices[0];
            wasDown = IsDown;
            window.Present();
            Thread.Sleep(pause);
        }
        Raylib.UnloadFont(_font);
        return chosen;
    }

    /// <summary>The game's own letters if it still has them, else those of the window library.</summary>
    static Raylib_cs.Font LoadFont()
    {
        if (!Font.Bold.IsReadable)
            return Raylib.GetFontDefault();
        var font = Raylib.LoadFontEx(Font.Bold.File, (int)TitleSize, null, 0);
        Raylib.SetTextureFilter(font.Texture, TextureFilter.Bilinear);
        return font;
    }

    /// <summary>Answers with the choice under the pointer.</summary>
    string? Draw()
    {
        Clear();
        _scale = Math.Min(window.Width, window.Height) / Width;
        var y = window.Height / _scale / 2 - 260;
        Write(title, y, TitleSize, Gold);
        y += TitleSize + Gap;
        foreach (var line in Lines())
            Write(line, y += TextSize * 1.3f, TextSize, Letters);
        y += TextSize * 2 + Gap;

        string? pointedAt = null;
        foreach (var choice in choices)
        {
            var isFirst = choice == choices[0];
            var button = new Rectangle(window.Width / 2f - 180 * _scale, y * _scale, 360 * _scale, ButtonHeight * _scale);
            Raylib.DrawRectangleRounded(button, .5f, 12, isFirst ? Gold : Plain);
            Write(choice, y + (ButtonHeight - 38) / 2, 38, isFirst ? Ground : Letters);
            if (Raylib.CheckCollisionPointRec(Place, button))
                pointedAt = choice;
            y += ButtonHeight + Gap;
        }
        Rlgl.DrawRenderBatchActive();
        return pointedAt;
    }

    /// <summary>The game may have stopped in the middle of a frame.</summary>
    void Clear()
    {
        window.Device.Open(null);
        Gpu.DepthTest(false);
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Ground);
    }

    void Write(string line, float y, float size, Rgba color) =>
        Raylib.DrawTextEx(_font, line, Vector2.Round(new((window.Width - Measure(line, size) * _scale) / 2, y * _scale)), size * _scale, _scale, color);

    float Measure(string line, float size) => Raylib.MeasureTextEx(_font, line, size, 1).X;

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
}
