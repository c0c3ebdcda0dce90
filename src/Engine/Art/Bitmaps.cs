using SkiaSharp;

namespace Engine;

public static class Bitmaps
{
    /// <summary>
    /// A copy of a picture or of a part of it. The copy method of the graphics library makes a second one for the garbage collector.
    /// </summary>
    public static SKBitmap Piece(this SKBitmap picture, SKRectI? part = null)
    {
        var area = part ?? picture.Info.Rect;
        var piece = new SKBitmap(picture.Info.WithSize(area.Size));
        using var pixels = picture.PeekPixels();
        pixels.ReadPixels(piece.Info, piece.GetPixels(), piece.RowBytes, area.Left, area.Top);
        return piece;
    }

    /// <summary>Compresses a picture. Each call of the result unpacks a new copy.</summary>
    public static Func<SKBitmap> Pack(this SKBitmap picture)
    {
        var info = picture.Info;
        using var pixels = picture.PeekPixels();
        var packed = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
        return () => SKBitmap.Decode(packed, info);
    }
}
