using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>One font file: turns words into glyphs and glyphs into outlines. Measures are shares of the font size.</summary>
sealed class FontFace
{
    /// <summary>Size at which outlines are taken, fine enough for any use.</summary>
    public const float OutlineSize = 1000;

    /// <summary>Words that are remembered. Counters show new ones all the time, so at this number all are dropped.</summary>
    const int MostWords = 4000;

    readonly SKTypeface _typeface;
    readonly SKFont _outlines;
    readonly HarfBuzzSharp.Font _shaper;
    readonly HarfBuzzSharp.Buffer _buffer = new();
    readonly float _unit;
    readonly float _swelling;
    readonly Dictionary<string, ShapedWord> _words = [];
    readonly Dictionary<string, ShapedWord> _rightToLeft = [];

    /// <param name="swelling">How much broader strokes become, for a font that has no weight as heavy as wanted.</param>
    public FontFace(SKTypeface typeface, float swelling = 0)
    {
        (_typeface, _swelling) = (typeface, swelling);
        _outlines = new(typeface, OutlineSize) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        var face = new Face(ReadTable) { UnitsPerEm = typeface.UnitsPerEm };
        _shaper = new(face);
        _shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        _shaper.SetFunctionsOpenType();
        _unit = 1f / typeface.UnitsPerEm;

        var metrics = _outlines.Metrics;
        Ascent = -metrics.Ascent / OutlineSize;
        Descent = metrics.Descent / OutlineSize;
        CapHeight = metrics.CapHeight / OutlineSize;
    }

    public float Ascent { get; }
    public float Descent { get; }
    public float CapHeight { get; }
    public float LineHeight => Ascent + Descent;

    /// <summary>None for a file that is missing or no font.</summary>
    public static FontFace? Load(string path) => SKTypeface.FromFile(path) is { } typeface ? new(typeface) : null;

    public bool Has(int character) => _outlines.GetGlyph(character) != 0;

    /// <summary>The outline of a glyph at <see cref="OutlineSize"/>, baseline at 0, y running down. None for blanks.</summary>
    public SKPath? Outline(ushort glyph)
    {
        var outline = _outlines.GetGlyphPath(glyph);
        if (_swelling == 0 || outline is null || outline.IsEmpty)
            return outline;
        using var pen = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = _swelling * OutlineSize, StrokeJoin = SKStrokeJoin.Miter };
        using (outline)
            return pen.GetFillPath(outline);
    }

    /// <summary>The box around a glyph's ink, as shares of the font size, y running down.</summary>
    public SKRect Ink(ushort glyph)
    {
        using var outline = Outline(glyph);
        var ink = outline?.TightBounds ?? SKRect.Empty;
        return new(ink.Left / OutlineSize, ink.Top / OutlineSize, ink.Right / OutlineSize, ink.Bottom / OutlineSize);
    }

    /// <summary>The glyphs of a word, remembered for the next time.</summary>
    public ShapedWord Shape(ReadOnlySpan<char> word, bool rightToLeft)
    {
        var words = rightToLeft ? _rightToLeft : _words;
        lock (_buffer)
        {
            if (words.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(word, out var known))
                return known;
            if (words.Count >= MostWords)
                words.Clear();
            return words[word.ToString()] = ShapeNew(word, rightToLeft);
        }
    }

    ShapedWord ShapeNew(ReadOnlySpan<char> word, bool rightToLeft)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(word);
        _buffer.GuessSegmentProperties();
        _buffer.Direction = rightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        _shaper.Shape(_buffer);

        var infos = _buffer.GetGlyphInfoSpan();
        var positions = _buffer.GetGlyphPositionSpan();
        var glyphs = new ShapedGlyph[infos.Length];
        var width = 0f;
        for (var i = 0; i < glyphs.Length; i++)
        {
            var position = positions[i];
            glyphs[i] = new((ushort)infos[i].Codepoint, (int)infos[i].Cluster, position.XAdvance * _unit,
                new(position.XOffset * _unit, -position.YOffset * _unit));
            width += glyphs[i].Advance;
        }
        return new(glyphs, width);
    }

    /// <summary>Reads only the tables that shaping asks for: some system fonts are larger than the game.</summary>
    Blob? ReadTable(Face face, Tag tag)
    {
        if (!_typeface.TryGetTableData(tag, out var table))
            return null;
        var pinned = GCHandle.Alloc(table, GCHandleType.Pinned);
        return new(pinned.AddrOfPinnedObject(), table.Length, MemoryMode.ReadOnly, pinned.Free);
    }
}
