using SkiaSharp;

namespace Gallery;

static class PictureFiles
{
    /// <summary>As PNG, unless the name asks for a JPEG. Its folder is made if need be.</summary>
    public static void SaveAs(this SKBitmap picture, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        picture.Encode(stream, Path.GetExtension(file) == ".jpg" ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 90);
    }
}
