using System.Runtime.InteropServices;

namespace Engine;

partial class TextLayout
{
    readonly List<TextQuad> _quads = [];
    (Atlas? Atlas, int Generation, float PixelsPerUnit) _quadsFor;
    bool _quadsAreOld = true;

    /// <summary>The pictures that show the text, in drawing order. Made anew only after a change.</summary>
    /// <param name="pixelsPerUnit">Screen pixels for a canvas unit, without what a tween does to the scale.</param>
    public ReadOnlySpan<TextQuad> Quads(Atlas atlas, float pixelsPerUnit)
    {
        var wanted = (atlas, atlas.Generation, pixelsPerUnit);
        if (_quadsAreOld || _quadsFor != wanted)
        {
            _quads.Clear();
            // All outlines come first: otherwise the outline of a letter would cover the letter before it.
            foreach (var glyph in _glyphs)
                if (glyph.Character < ShownCharacters)
                    AddOutline(glyph, atlas, pixelsPerUnit);
            foreach (var glyph in _glyphs)
                if (glyph.Character < ShownCharacters)
                    AddFace(glyph, atlas, pixelsPerUnit);
            _quadsFor = wanted;
            _quadsAreOld = false;
        }
        return CollectionsMarshal.AsSpan(_quads);
    }

    void AddOutline(TextGlyph glyph, Atlas atlas, float pixelsPerUnit)
    {
        if (Style.Outline is { } outline && atlas.Glyphs.Find(glyph.Face, glyph.Id, glyph.Size * pixelsPerUnit, outline) is { } image)
            _quads.Add(new(image.Texture, Place(glyph, image), outline.Color, outline.Color));
    }

    void AddFace(TextGlyph glyph, Atlas atlas, float pixelsPerUnit)
    {
        var run = _styled.Runs[glyph.Run];
        if (atlas.Glyphs.Find(glyph.Face, glyph.Id, glyph.Size * pixelsPerUnit, null) is not { } image)
            return;
        var quad = Place(glyph, image);
        if (run.Color is null && Style.LowerColor is { } lower)
            AddGradient(image.Texture, quad, glyph.Position.Y - Style.Font.Face.CapHeight * glyph.Size, glyph.Position.Y, lower);
        else
            _quads.Add(new(image.Texture, quad, run.Color ?? Style.Color, run.Color ?? Style.Color));
    }

    static Quad Place(TextGlyph glyph, GlyphImage image) =>
        new(glyph.Position + image.Min * glyph.Size, glyph.Position + image.Max * glyph.Size, image.UvMin, image.UvMax);

    /// <summary>The colour changes between the top of the capitals and the baseline; what reaches beyond has the colour of that end.</summary>
    void AddGradient(Texture texture, Quad quad, float top, float bottom, Color lower)
    {
        Span<float> cuts = [quad.Min.Y, Math.Clamp(top, quad.Min.Y, quad.Max.Y), Math.Clamp(bottom, quad.Min.Y, quad.Max.Y), quad.Max.Y];
        for (var i = 0; i < 3; i++)
            if (cuts[i + 1] > cuts[i])
                _quads.Add(new(texture, Part(quad, cuts[i], cuts[i + 1]), ColorAt(cuts[i]), ColorAt(cuts[i + 1])));

        Color ColorAt(float y) => Color.Lerp(Style.Color, lower, Math.Clamp((y - top) / (bottom - top), 0, 1));
    }

    static Quad Part(Quad quad, float top, float bottom)
    {
        var uv = (quad.UvMax.Y - quad.UvMin.Y) / (quad.Max.Y - quad.Min.Y);
        return new(quad.Min with { Y = top }, quad.Max with { Y = bottom },
            quad.UvMin with { Y = quad.UvMin.Y + (top - quad.Min.Y) * uv }, quad.UvMax with { Y = quad.UvMin.Y + (bottom - quad.Min.Y) * uv });
    }
}
