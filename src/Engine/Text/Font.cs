using SkiaSharp;

namespace Engine;

/// <summary>A typeface for texts. Characters it lacks come from the system's fonts.</summary>
public sealed class Font
{
    public static readonly Font Black = new("Roboto-Black", 900);
    public static readonly Font Bold = new("Roboto-Bold", 700, Black);

    readonly Lazy<FontFace> _face;
    readonly Font? _bolder;

    Font(string file, int weight, Font? bolder = null)
    {
        File = Path.Combine(AppContext.BaseDirectory, "fonts", file + ".ttf");
        // The message that this very file is missing needs letters, too.
        _face = new(() => FontFace.Load(File) ?? FontFallback.Find('A', weight, Language) ?? throw new IOException($"There is neither {File} nor another font."));
        _bolder = bolder;
        Weight = weight;
    }

    /// <summary>
    /// The language shown, as its code. Chinese, Japanese and Korean write shared characters differently and break lines in
    /// their own ways.
    /// </summary>
    public static string Language { get; set; } = "en";

    public string File { get; }
    public int Weight { get; }

    public bool IsReadable
    {
        get
        {
            using var typeface = SKTypeface.FromFile(File);
            return typeface is not null;
        }
    }

    /// <summary>The font for text in bold tags.</summary>
    public Font Bolder => _bolder ?? this;

    /// <summary>Whether there is a letter for each character of a text, in this font or in the system's. Accents come with their letter.</summary>
    public bool CanWrite(string text) => text.EnumerateRunes()
        .All(character => (character.IsBmp && TextPieces.IsMark((char)character.Value)) || FaceFor(character.Value).Has(character.Value));

    /// <summary>The letters of a short text as one shape, for drawings: from x = 0 on the baseline, y running down.</summary>
    public SKPath Outline(string text, float size)
    {
        var layout = new TextLayout();
        layout.Set(text, new() { Font = this, Size = size, Plain = true }, new(float.PositiveInfinity));
        return layout.Outline();
    }

    internal FontFace Face => _face.Value;

    /// <summary>The face that has a character: this font's own, else one of the system's.</summary>
    internal FontFace FaceFor(int character) =>
        character < 0x180 || Face.Has(character) ? Face : FontFallback.Find(character, Weight, Language) ?? Face;
}
