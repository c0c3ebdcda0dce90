using SkiaSharp;

namespace Engine;

/// <summary>One texture of the atlas.</summary>
/// <param name="due">Pictures that have their place and are still to be drawn.</param>
sealed class AtlasPage(int pageWidth, int pageHeight, DueDrawings due)
{
    readonly Packing _places = new(pageWidth, pageHeight);

    public Texture Texture { get; } = new("atlas", pageWidth, pageHeight) { Completing = due.Finish };
    public bool IsShared { get; init; }
    public int Area => pageWidth * pageHeight;

    /// <summary>Finds room for a picture and answers with its corner, or with none when the page is full.</summary>
    public SKPointI? Add(int width, int height, Action<SKCanvas> draw)
    {
        if (_places.Add(width, height) is not { } corner)
            return null;
        Texture.Stamp(corner, due.Add(width, height, draw));
        return corner;
    }
}
