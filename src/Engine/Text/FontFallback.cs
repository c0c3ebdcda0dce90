using SkiaSharp;

namespace Engine;

/// <summary>Finds the system's font for a character that the game's own lack.</summary>
static class FontFallback
{
    /// <summary>How much broader the strokes of a sans-serif are for each step of weight.</summary>
    const float StrokeOfWeight = .008f / 100;

    static readonly Dictionary<(int Character, int Weight, string Language), FontFace?> Found = [];
    static readonly Dictionary<(string Family, int Weight, int Wanted), FontFace> Faces = [];

    public static FontFace? Find(int character, int weight, string language)
    {
        lock (Found)
        {
            if (!Found.TryGetValue((character, weight, language), out var face))
                Found[(character, weight, language)] = face = Search(character, weight, language);
            return face;
        }
    }

    static FontFace? Search(int character, int weight, string language)
    {
        var style = new SKFontStyle(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        var typeface = SKFontManager.Default.MatchCharacter(null, style, [language], character) ?? SearchFamilies(character, style, language);
        if (typeface is null)
            return null;
        var key = (typeface.FamilyName, typeface.FontWeight, weight);
        if (!Faces.TryGetValue(key, out var face))
            Faces[key] = face = new(typeface, swelling: Math.Max(0, weight - typeface.FontWeight) * StrokeOfWeight);
        return face;
    }

    /// <summary>Where the system cannot match characters, as on Linux without its font service, all families are asked.</summary>
    static SKTypeface? SearchFamilies(int character, SKFontStyle style, string language)
    {
        var manager = SKFontManager.Default;
        var families = manager.FontFamilies.ToArray();
        foreach (var index in Enumerable.Range(0, families.Length).OrderByDescending(i => Rank(families[i], language)))
        {
            using var styles = manager.GetFontStyles(index);
            var typeface = styles.CreateTypeface(style);
            using var font = new SKFont(typeface);
            if (font.GetGlyph(character) != 0)
                return typeface;
            typeface.Dispose();
        }
        return null;
    }

    /// <summary>Sans-serif families suit the game's own; of several for Chinese characters, that of the language.</summary>
    static int Rank(string family, string language)
    {
        var rank = family.Contains("Sans") ? 4 : 0;
        if (family.Contains("Mono") || family.Contains("Serif") || family.Contains("Math"))
            rank -= 8;
        if (family.StartsWith("Noto"))
            rank += 1;
        if (family.EndsWith(language[..Math.Min(2, language.Length)] switch
            {
                "ko" => " KR",
                "zh" => language.Contains("TW") || language.Contains("Hant") ? " TC" : " SC",
                _ => " JP",
            }))
            rank += 2;
        return rank;
    }
}
