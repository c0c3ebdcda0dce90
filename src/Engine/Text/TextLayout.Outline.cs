using SkiaSharp;

namespace Engine;

partial class TextLayout
{
    /// <summary>All letters as one shape. The baseline of the first line is at 0, y running down.</summary>
    internal SKPath Outline()
    {
        using var letters = new SKPathBuilder();
        foreach (var glyph in _glyphs)
        {
            using var shape = glyph.Face.Outline(glyph.Id);
            var scale = glyph.Size / FontFace.OutlineSize;
            if (shape is not null)
                letters.AddPath(shape, SKMatrix.CreateScaleTranslation(scale, scale, glyph.Position.X, glyph.Position.Y - FirstBaseline(Size.Y)));
        }
        return letters.Detach();
    }
}
