using System.Numerics;

namespace Engine;

/// <summary>
/// A text set into a box: tags read, letters shaped, lines broken, size fitted. Works without a window; y runs down from the
/// top left corner of the box.
/// </summary>
public sealed partial class TextLayout
{
    readonly StyledText _styled = new();
    readonly TextPieces _cutter = new();
    readonly List<TextLine> _lines = [];
    readonly List<TextGlyph> _glyphs = [];
    List<TextPiece> _pieces = [];
    string _language = "";

    public string Text { get; private set; } = "";
    public TextStyle Style { get; private set; } = new();
    public Vector2 Box { get; private set; }

    /// <summary>The size of the letters after fitting.</summary>
    public float FontSize { get; private set; }

    /// <summary>The room that the lines take.</summary>
    public Vector2 Size { get; private set; }

    public int LineCount => _lines.Count;

    /// <summary>The width at the style's own size with no line broken.</summary>
    public float PreferredWidth { get; private set; }

    /// <summary>Characters without tags.</summary>
    public int CharacterCount => _styled.Characters.Length;

    /// <summary>The text without tags.</summary>
    public string PlainText => _styled.Characters.ToString();

    /// <summary>Sets a text. Costs nothing when nothing changed, and answers whether something did.</summary>
    public bool Set(string text, TextStyle style, Vector2 box)
    {
        var sameText = text == Text && style == Style && Font.Language == _language;
        if (sameText && box == Box)
            return false;
        (Text, Style, Box, _language) = (text, style, box, Font.Language);
        if (!sameText)
        {
            _styled.Read(text, style);
            _pieces = _cutter.Cut(_styled, style);
            PreferredWidth = Break(float.PositiveInfinity);
        }
        FontSize = Fit();
        Place();
        _quadsAreOld = true;
        return true;
    }

    /// <summary>The room a text takes at its own size, with lines no longer than the width.</summary>
    public static Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity)
    {
        var layout = new TextLayout();
        layout.Set(text, style with { SmallestSize = null }, new(width, float.PositiveInfinity));
        return layout.Size;
    }
}
